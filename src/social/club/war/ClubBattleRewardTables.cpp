#include "social/club/war/ClubBattleRewardTables.h"

TABLE(ClubBattlePointRewardTBL)
TABLE(ClubBattleRankingRewardTBL)

ClubBattleRewards ReadClubRewards(const Row& row, int first) {
  ClubBattleRewards rewards;
  for (ItemUnit& reward : rewards) {
    reward = {row.Int(first), row.Int(first + 1)};
    first += 2;
  }
  return rewards;
}

ClubBattlePointRewardData ClubBattlePointRewardTBL::ReadRow(const Row& row) {
  return {.pointMin = row.Int(0), .pointMax = row.Int(1), .rewards = ReadClubRewards(row, 2)};
}

ClubBattleRankingRewardData ClubBattleRankingRewardTBL::ReadRow(const Row& row) {
  return {.rankMin = row.Int(0), .rankMax = row.Int(1), .rankIcon = row.Text(2), .rewards = ReadClubRewards(row, 3)};
}
