/*
 * Shows the result of a finished week: the rewards, the trophies and one line for each ranking.
 * Open is the entry; it stores the record in curInfo, from which ShowRewards, ShowTrophies and
 * later OnClose read, while each line gets the record directly. Closing the box leads on to the
 * grade effect for the new week.
 */
#include "modes/versus/boxes/VersusWeeklyRewardBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "modes/versus/tables/VersusNewWeeklyResultRewardTBL.h"
#include "modes/versus/widgets/EffectVersusGrade.h"
#include "modes/versus/widgets/HistoryRankInfoItemUI.h"
#include "team/recipes/MaterialTrophyItemUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusWeeklyRewardListItem", VersusWeeklyRewardListItem)
TEMPLATE("Versus/VersusWeeklyRewardBoxUI", VersusWeeklyRewardBoxUI)

using Versus::eRankKind;

void VersusWeeklyRewardListItem::Describe(Fields& f) {
  FIELDS(label_Title, label_Achievement, label_RewardEmpty, uiReward);
}

void VersusWeeklyRewardListItem::Apply(eRankKind kind, const VersusInfo& vsInfo) {
  constexpr StringId kUnranked{912079}, kPlace{900414};
  constexpr int kFirstTitle = 912026;
  const Versus::ResultInfo& week = *vsInfo.resultInfo;
  const VersusUserGroupPointData* grade = VersusUserGroupPointTBL::GetData(vsInfo.modeType(), week.rankPoint);
  // The class counts only if the points belong to a grade and enough matches were played.
  // Otherwise it is 0, which the code below treats as unranked.
  int classID = grade && week.playCount >= Versus::Utility::minMatchCount() ? grade->classID : 0;
  // The order has to follow eRankKind, because the kind is used as the index. A new kind needs its
  // entry at the same position.
  const std::array places{week.rank_Point, classID, week.rank_Successive, week.rank_HomeRun, week.rank_StrikeOut};
  int place = At(places, kind);

  // The title texts are numbered in the order of eRankKind, so the kind with value 2 gets text
  // 912028.
  UIUtil::SetLabel(label_Title, StringId{kFirstTitle + ToInt(kind)});
  if (place == 0) {
    UIUtil::SetLabel(label_Achievement, kUnranked);
  } else if (kind == eRankKind::UserClass) {
    // The grade cannot be null here: without one the class is 0, and the unranked branch has been
    // taken.
    UIUtil::SetLabel(label_Achievement, grade->classNameStringID);
  } else {
    UIUtil::SetLabel(label_Achievement, Manage::Utility::GetStringFormat(kPlace, place));
  }

  // Without a grade no ranking earns a reward, whatever the place. A null band shows the empty
  // text in place of the reward.
  const auto* band = grade ? VersusNewWeeklyResultRewardTBL::GetData(vsInfo.modeType(), kind, place) : nullptr;
  UIUtil::SetActive(label_RewardEmpty, !band);
  uiReward->SetActive(band);
  if (band) uiReward->Apply(*band, false);
}

void VersusWeeklyRewardBoxUI::Open(VersusInfo& vsInfo) {
  // Both records are dereferenced without another check in the methods called below, so this test
  // has to come first.
  if (!vsInfo.resultInfo || !vsInfo.rewardInfo) return;
  auto box = MainUI::ActiveUI<VersusWeeklyRewardBoxUI>(UI::VersusWeeklyRewardBox, "Versus/VersusWeeklyRewardBoxUI");
  // Must be set before ShowRewards and ShowTrophies. The pointer is used again when the box
  // closes, so the record has to outlive the open box.
  box->curInfo = &vsInfo;
  UIUtil::SetLabel(box->label_Mode, Versus::GetModeTitle(vsInfo.modeType()));
  box->ShowRewards();
  box->ShowTrophies();
  // A line's position in the layout decides its ranking: the first shows kind 0, the next kind 1.
  // There must be no more lines than kinds.
  for (int kind = 0; const auto& line : box->uiLines) line->Apply(eRankKind(kind++), vsInfo);
  vsInfo.bIsNewWeek = true;
}

void VersusWeeklyRewardBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiRewards, uiTrophies, label_RewardEmpty, label_TrophyEmpty, label_Mode, uiLines);
}

void VersusWeeklyRewardBoxUI::ShowRewards() {
  uiRewards->RemoveAll();
  int place = curInfo->resultInfo->rank_Point;
  // The rank icon comes first in the list, and only if the place in the points ranking falls in a
  // reward band.
  if (const auto* band = VersusNewWeeklyResultRewardTBL::GetData(curInfo->modeType(), eRankKind::UserRank, place))
    uiRewards->AddItem<HistoryRankInfoItemUI>()->ApplyRank(band->rankIcon);
  std::vector<ItemUnit> items = curInfo->rewardInfo->GetTotalRewardItem();
  for (const ItemUnit& item : items) uiRewards->AddItem<HistoryRankInfoItemUI>()->ApplyReward(item);
  uiRewards->ResetPosition();
  UIUtil::SetActive(label_RewardEmpty, items.empty());
}

void VersusWeeklyRewardBoxUI::ShowTrophies() {
  const std::vector<int>& trophies = curInfo->rewardInfo->trophyRewards;
  uiTrophies->RemoveAll();
  for (int trophyID : trophies) uiTrophies->AddItem<MaterialTrophyItemUI>()->Apply(trophyID, 1);
  uiTrophies->ResetPosition();
  UIUtil::SetActive(label_TrophyEmpty, trophies.empty());
}

void VersusWeeklyRewardBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  // Uses the record that filled the box, so curInfo must still be valid at this point.
  EffectVersusGrade::Open(*curInfo, EffectVersusGrade::Type::NewWeek);
  SetActive(false);
}
