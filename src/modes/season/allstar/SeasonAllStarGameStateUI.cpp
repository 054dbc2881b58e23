/*
 * Fills the home screen's all-star panel: the caption of its button and the bonus reward, which
 * depends on the season's level.
 */
#include "modes/season/allstar/SeasonAllStarGameStateUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/tables/SeasonAllStarBonusRewardTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonAllStarGameStateUI)

void SeasonAllStarGameStateUI::Describe(Fields& f) { FIELDS(label_ButtonName, frame_Reward); }

void SeasonAllStarGameStateUI::Apply() {
  constexpr StringId kEnter{911802}, kResume{911026}, kAllStarBonus{911803};
  const SeasonInfo& season = SeasonManager::Inst().seasonInfo;
  // A match that is still waiting gets the caption for entering; in any other state the button
  // offers to resume.
  UIUtil::SetLabel(label_ButtonName, season.isMatchWaiting() ? kEnter : kResume);
  ItemUnit bonus = SeasonAllStarBonusRewardTBL::GetData(season.seasonLevel());
  frame_Reward->ApplyItem({.title = kAllStarBonus}, bonus);
  frame_Reward->SetItemIcon(bonus, nullptr);
}
