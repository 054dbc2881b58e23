/*
 * Shows one ranked mode in the versus overview: its title, record, rank, class bar and roster,
 * with a button either to join a match or to see the previous result. `Apply` fills the item and
 * remembers the mode's record, which `Click` later passes to the chosen action, so `Apply` must
 * come first.
 */
#include "modes/versus/overview/VersusMainListItem.h"

#include "app/sound/AppSound.h"
#include "engine/ui/Button.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusRosterUI.h"
#include "modes/versus/lobby/VersusRuleUI.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "modes/versus/widgets/ClassBarUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusMainListItem", VersusMainListItem)

void VersusMainListItem::Describe(Fields& f) {
  FIELDS(label_TitleName, label_MatchRecord, label_TopRank, sprite_ModeType, uiGrade, go_RankingPointGroup,
         go_InningTypeGroup, go_RuleTypeGroup, uiRoster, button_MatchJoin, button_PrevResult);
  METHOD(OnClick_History);
  METHOD(OnClick_MatchJoin);
  METHOD(OnClick_PrevResult);
}

void VersusMainListItem::Apply(VersusInfo& vsInfo) {
  // Only the address is kept, so `vsInfo` must outlive the item's use of it.
  currVsInfo = &vsInfo;
  bool isSimulation = vsInfo.modeType() == Versus::eModeType::Simulation;
  UIUtil::SetLabel(label_TitleName, Versus::GetModeTitle(vsInfo.modeType()));
  UIUtil::SetSprite(sprite_ModeType, isSimulation ? "BG_VS_01" : "BG_VS_02");
  UIUtil::SetLabel(label_MatchRecord, Versus::GetRecordText(vsInfo.rateInfo));
  ApplyClass(vsInfo);

  UIUtil::SetActive(go_InningTypeGroup, isSimulation);
  go_RuleTypeGroup->Apply(vsInfo);
  uiRoster->Apply(vsInfo);
  // After editing the lineup, the user returns to this screen.
  uiRoster->onChangeLineup = [] { VersusManager::Inst().OnStatus(Versus::eStatus::Main); };
  // Exactly one of the two buttons is visible: a pending result takes the place of joining.
  UIUtil::SetActive(button_PrevResult, vsInfo.isPrevResultValid);
  UIUtil::SetActive(button_MatchJoin, !vsInfo.isPrevResultValid);
}

void VersusMainListItem::ApplyClass(const VersusInfo& vsInfo) {
  constexpr int kLastTopRank = 100;
  int rank = vsInfo.nowRank();
  // Ranks outside 1 to 100 leave the label blank.
  UIUtil::SetLabel(label_TopRank, rank >= 1 && rank <= kLastTopRank ? std::to_string(rank) : "");
  const VersusUserGroupPointData* grade = vsInfo.nowGrade();
  uiGrade.Apply(grade, 0);
  go_RankingPointGroup->SetActive(grade != nullptr);
  if (!grade) return;

  // Gives a point's position within the class: with bounds 1000 and 1500, 1250 gives 0.5. The
  // minimum divisor of 1 prevents a division by zero when the bounds are equal.
  auto share = [&](int point) {
    return float(point - grade->pointMin) / std::max(grade->pointMax - grade->pointMin, 1);
  };
  ClassBarUI::Marks marks{share(vsInfo.nowRankPoint())};
  // A threshold that coincides with the edge of the bar gets no mark.
  if (grade->DegradePoint != grade->pointMin) marks.demotion = share(grade->DegradePoint);
  if (grade->UpgradePoint != grade->pointMax && grade->UpgradePoint != grade->pointMin)
    marks.promotion = share(grade->UpgradePoint);
  go_RankingPointGroup->Apply(vsInfo, marks);
}

void VersusMainListItem::Click(const Callback<VersusInfo&>& action) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  action(*currVsInfo);
}
