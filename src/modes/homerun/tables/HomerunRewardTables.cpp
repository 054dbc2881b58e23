#include "modes/homerun/tables/HomerunRewardTables.h"

#include "app/tables/MissingRow.h"
#include "user/MoneyUtility.h"

TABLE(HomerunGameResultRewardTBL)
TABLE(HomerunWeeklyResultRewardTBL)

ItemUnit HomerunGameResultRewardTBL::GetRewardItemData(int point) {
  auto* range = FindRow([&](const auto& row) { return row.pointMin <= point && point <= row.pointMax; });
  return OrLogMissing<HomerunGameResultRewardTBL>(range, "data( point:{0} )", point) ? range->rewardItem : ItemUnit();
}

HomerunGameResultRewardData HomerunGameResultRewardTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), {row.Int(2), row.Int(3)}};
}

std::vector<ItemUnit> HomerunWeeklyResultRewardData::rewards() const {
  return {{Manage::App::Utility::GetDefaultGoldItemID(), rewardMoney}, rewardItem, rewardItem2};
}

const HomerunWeeklyResultRewardData* HomerunWeeklyResultRewardTBL::GetRewardItemData(int rank) {
  return FindRow([&](const auto& row) { return row.Covers(rank); });
}

HomerunWeeklyResultRewardData HomerunWeeklyResultRewardTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), {row.Int(3), row.Int(4)}, {row.Int(5), row.Int(6)}};
}
