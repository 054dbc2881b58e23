/*
 * Announces power changes one at a time from a queue. `Open` appends a change, `Apply` shows the
 * one at the front, and `OnClose` drops that one and shows the next, or hides the box after the
 * last.
 */
#include "team/roster/TeamPowerChangeBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/TeamPowerChangeBoxUI", TeamPowerChangeBoxUI)

Ref<TeamPowerChangeBoxUI> TeamPowerChangeBoxUI::Open(int roster, int prevPoint, int changePoint) {
  auto box = MainUI::ActiveUI<TeamPowerChangeBoxUI>(UI::TeamPowerChangeBoxUI, "BoxUI/TeamPowerChangeBoxUI");
  if (!box) return {};
  box->changes_.push_back({roster, prevPoint, changePoint});
  // With more than one entry, an earlier change is still on display, and the new one waits for
  // `OnClose`.
  if (Count(box->changes_) == 1) box->Apply(box->changes_.front());
  return box;
}

void TeamPowerChangeBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Roster, uiTeamPowerInfo, uiTweenNumber, go_TeamLevelAni, go_EffUp);
}

void TeamPowerChangeBoxUI::OnDisable() {
  // Emptied so that the next `Open` finds its own change at the front and shows it at once.
  changes_.clear();
  AppSound::StopUISound(UIEffectSound::TeamPower_Increase);
}

void TeamPowerChangeBoxUI::OnClose() {
  if (Count(changes_) < 2) return SetActive(false);
  changes_.erase(changes_.begin());
  Apply(changes_.front());
}

void TeamPowerChangeBoxUI::Apply(const Change& change) {
  auto [roster, prevPoint, changePoint] = change;
  UIUtil::SetLabel(label_Roster, RosterSelectListItem::GetRosterName(roster));
  uiTeamPowerInfo->SetTeamPowerInfo(roster, true);
  uiTweenNumber->Set(prevPoint, changePoint, true);
  go_TeamLevelAni->Play(prevPoint < changePoint ? "Eff_TeamLevel_UP" : "Eff_TeamLevel_Down");
  AppSound::PlayUISound(UIEffectSound::TeamPower_Increase);
  // The counting sound ends together with the number's animation.
  Invoke("Counted", uiTweenNumber->playTime, [] { AppSound::StopUISound(UIEffectSound::TeamPower_Increase); });

  auto grade = [](int power) { return ManagePowerRankingTBL::GetGrade(PowerRankingType::All, power); };
  // Appears only when the grade rises; a gain within the same grade counts up without it.
  go_EffUp->SetActive(grade(changePoint) > grade(prevPoint));
  if (go_EffUp->activeSelf()) AppSound::PlayUISound(UIEffectSound::TeamPower_RankUp);
}
