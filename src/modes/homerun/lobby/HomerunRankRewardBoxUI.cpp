#include "modes/homerun/lobby/HomerunRankRewardBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/scene/FieldList.h"
#include "modes/homerun/lobby/HomerunUserInfoUI.h"
#include "modes/homerun/tables/HomerunRewardTables.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Homerun/Item/RewardRange", HomerunRankRewardListItem)
TEMPLATE("Homerun/HomerunRewardRankBoxUI", HomerunRankRewardBoxUI)

void HomerunRankRewardListItem::Describe(Fields& f) { FIELDS(label_Rank, sprite_RankBG, sprite_UserRank, uiRewards); }

void HomerunRankRewardListItem::Apply(const HomerunWeeklyResultRewardData& range, bool isUserRank) {
  constexpr StringId kPlaceRange{914038};
  UIUtil::SetLabel(label_Rank, range.rankingMIN == range.rankingMAX
                                   ? std::to_string(range.rankingMAX)
                                   : Manage::Utility::GetStringFormat(kPlaceRange, range.rankingMIN, range.rankingMAX));
  UIUtil::SetColor(sprite_RankBG, Manage::Utility::GetColorByRankBG(range.rankingMAX));
  UIUtil::SetActive(sprite_UserRank, isUserRank);
  uiRewards->Apply(range.rewards());
}

void HomerunRankRewardBoxUI::OpenDialog(Homerun::RankRecordInfo mine) {
  if (auto box = MainUI::ActiveUI<HomerunRankRewardBoxUI>(UI::HomerunRankRewardBox, "Homerun/HomerunRewardRankBoxUI"))
    box->Apply(mine);
}

void HomerunRankRewardBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiRewardList, uiInfo);
}

void HomerunRankRewardBoxUI::Apply(Homerun::RankRecordInfo mine) {
  uiRewardList->MakeGameObjectPool(10, 5);
  uiRewardList->RemoveAll();
  for (const HomerunWeeklyResultRewardData& range : HomerunWeeklyResultRewardTBL::Rows())
    uiRewardList->AddItem<HomerunRankRewardListItem>()->Apply(range, range.Covers(mine.rank));
  uiRewardList->ResetPosition();
  uiInfo->ApplyUserInfo(mine);
}
