/*
 * Finds the reward for a game's score or a week's final rank in tables of inclusive ranges. A
 * score without a range is logged as missing data, but a rank without one is an ordinary result
 * and gives null silently.
 */
#include "modes/homerun/tables/HomerunRewardTables.h"

#include "app/tables/MissingRow.h"
#include "economy/MoneyUtility.h"

TABLE(HomerunGameResultRewardTBL)
TABLE(HomerunWeeklyResultRewardTBL)

ItemUnit HomerunGameResultRewardTBL::GetRewardItemData(int point) {
  auto* range = FindRow([&](const auto& row) { return row.Covers(point); });
  // Called just for its log entry; the next line handles the null.
  OrLogMissing<HomerunGameResultRewardTBL>(range, "data( point:{0} )", point);
  return range ? range->rewardItem : ItemUnit();
}

HomerunGameResultRewardData HomerunGameResultRewardTBL::ReadRow(const Row& row) {
  return {.pointMin = row.Int(0), .pointMax = row.Int(1), .rewardItem = {row.Int(2), row.Int(3)}};
}

std::vector<ItemUnit> HomerunWeeklyResultRewardData::rewards() const {
  // Wraps the money as an amount of the gold item, so callers can treat the three rewards alike.
  return {{Manage::App::Utility::GetDefaultGoldItemID(), rewardMoney}, rewardItem, rewardItem2};
}

const HomerunWeeklyResultRewardData* HomerunWeeklyResultRewardTBL::GetRewardItemData(int rank) {
  return FindRow([&](const auto& row) { return row.Covers(rank); });
}

HomerunWeeklyResultRewardData HomerunWeeklyResultRewardTBL::ReadRow(const Row& row) {
  return {.rankingMIN = row.Int(0),
          .rankingMAX = row.Int(1),
          .rewardMoney = row.Int(2),
          .rewardItem = {row.Int(3), row.Int(4)},
          .rewardItem2 = {row.Int(5), row.Int(6)}};
}
