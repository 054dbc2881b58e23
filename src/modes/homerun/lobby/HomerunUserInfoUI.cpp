#include "modes/homerun/lobby/HomerunUserInfoUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/scene/FieldList.h"
#include "modes/homerun/tables/HomerunRewardTables.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Homerun/HomerunUserInfoUI", HomerunUserInfoUI)

using namespace Manage::Utility;

constexpr StringId kNotRanked{914011}, kNoReward{912242};

void HomerunUserInfoUI::Describe(Fields& f) { FIELDS(label_UserRankValue, label_UserScoreValue, uiRewards); }

void HomerunUserInfoUI::ApplyUserInfo(Homerun::RankRecordInfo record) {
  const auto* range = HomerunWeeklyResultRewardTBL::GetRewardItemData(record.rank);
  Apply(record, range ? range->rewards() : std::vector<ItemUnit>());
}

void HomerunUserInfoUI::Apply(Homerun::RankRecordInfo record, std::span<const ItemUnit> rewards) {
  constexpr StringId kPlace{900414};
  UIUtil::SetLabel(label_UserRankValue, record.rank > 0 ? GetStringFormat(kPlace, GetMoneyText(record.rank)) : "-");
  UIUtil::SetLabel(label_UserScoreValue, record.value > 0 ? GetMoneyText(record.value) : "-");
  uiRewards->emptyId = record.rank > 0 ? kNoReward : kNotRanked;
  uiRewards->Apply(rewards);
}
