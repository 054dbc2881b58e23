/*
 * Draws the batter's concentration as a share of its maximum, on a bar placed at the height of the
 * strike zone. The value is read from the derby on each Apply, and the same share sets the bar's
 * length, its colour and the warning.
 */
#include "modes/season/derby/match/HRDerbyConcentrateUI.h"

#include "engine/layout/Template.h"
#include "engine/ui/ProgressBar.h"
#include "league/tables/GameConfigTBL.h"
#include "match/core/DataManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Instance.h"
#include "match/modules/homerun/HRDerby.h"
#include "modes/season/derby/match/HRDerbyScreen.h"
#include "modes/season/tables/SeasonHomerunTables.h"
#include "ui/screens/UIUtil.h"

COMPONENT(HRDerbyConcentrateUI)

void HRDerbyConcentrateUI::Describe(Fields& f) { FIELDS(progress_Concentrate, sprite_Foreground, goWarningGroup); }

bool HRDerbyConcentrateUI::IsShownIn(StateType state) const {
  using enum StateType;
  // At the end of a turn the gauge stays if it was already up, but is not brought up anew.
  if (state == TurnEnd) return isActive();
  if (state == Throw) return Match::Instance::dataMgr->setInfo.gameLevel == Match::GameLevel::VeryEasy;
  return IsBetween(state, PitchAndSteal, ThrowStart) || state == ThrowEnd;
}

void HRDerbyConcentrateUI::Apply() {
  object().SetPosition(Match::GameUtil::WorldToUIWorld({0, GameConfigTBL::GetData(GameConfigType::StrikeZonePosY), 0}));
  // The factor 1.f keeps the division in floating point; between two ints, each value below the
  // maximum would give 0. With 30 of 60 the share is 0.5, which already counts as low.
  float share =
      1.f * HRDerbyScreen::derby().info.concentrate / SeasonHomerunDefineTBL::GetData(SeasonHomerunDefine::Focus_Max);
  SetWarningActive(share);
  UIUtil::SetProgressBar(progress_Concentrate, share);
}

void HRDerbyConcentrateUI::SetWarningActive(float per) {
  constexpr float kLow = 0.5f;
  goWarningGroup->SetActive(per <= kLow);
  UIUtil::SetSprite(sprite_Foreground, per <= kLow ? "HOMERUN_GAUGE_RED" : "HOMERUN_GAUGE_GREEN");
}
