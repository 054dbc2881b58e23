#include "modes/challenge/list/ChallengeEntryUI.h"

#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

constexpr StringId kWinners{943009}, kEventReward{943051}, kWinsNeeded{943052}, kWins{943053};

void ChallengeEntryUI::Describe(Fields& f) {
  FIELDS(unit_TeamInfoUI, label_TeamName, label_Rank, label_Reward, label_ClearUserDesc, label_ClearUserCount,
         label_UserMaxCount, uiSlider, itemUnitUIs, weeklyRewardTitle);
}

void ChallengeEntryUI::Apply(Ptr<Challenge::ListInfo> entry, OnPlay onPlay) {
  listInfo = std::move(entry);
  onClickPlay = std::move(onPlay);
  unit_TeamInfoUI->SetTeamEmblemFromTeamID(listInfo->teamID(), UnitEnum::TeamEmblem::Emblem_Base);
  UIUtil::SetLabel(label_TeamName, listInfo->GetTeamName());
  UIUtil::SetLabel(label_Rank, listInfo->GetRankString());
  ShowProgress();
  ShowRewards();
}

void ChallengeEntryUI::ShowProgress() {
  const Challenge::ListInfo& it = *listInfo;
  UIUtil::SetLabel(label_ClearUserDesc, it.isUser ? kWinners : kWinsNeeded);
  UIUtil::SetLabel(label_ClearUserCount, std::to_string(it.isUser ? it.totalWinCount : it.maxWinCount));
  UIUtil::SetLabel(label_UserMaxCount, it.isUser ? Text(Format("/ {0}", it.maxWinCount)) : kWins);
  UIUtil::SetProgressBar(uiSlider, it.isFull() ? 1 : float(it.countedWins()) / it.maxWinCount, it.isUser);
}

void ChallengeEntryUI::ShowRewards() {
  UIUtil::SetLabel(label_Reward, listInfo->isUser ? weeklyRewardTitle : kEventReward);
  for (int index = 0; const Ref<Unit::ItemUnitUI>& cell : itemUnitUIs) {
    ItemUnit item = AtOrEmpty(listInfo->lstReward(), index++);
    cell->SetActive(item.isValid());
    if (!item.isValid()) continue;
    cell->SetToolTip(&ItemToolTip::Inst());
    cell->Apply(item, false);
  }
}
