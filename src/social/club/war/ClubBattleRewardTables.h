#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

/// Up to three rewards; an empty slot has no valid item.
using ClubBattleRewards = std::array<ItemUnit, 3>;
/// Reads pairs of cells, an item and its amount, from cell `first` on.
ClubBattleRewards ReadClubRewards(const Row& row, int first);

struct ClubBattlePointRewardData {
  int pointMin, pointMax;
  ClubBattleRewards rewards;
};

/// What a member gets for their own points when the club war is over.
class ClubBattlePointRewardTBL : public ListTable<ClubBattlePointRewardTBL, ClubBattlePointRewardData> {
 public:
  static const ClubBattlePointRewardData* GetData(int64_t point) {
    return FindRow([&](const auto& row) { return row.pointMin <= point && point <= row.pointMax; });
  }

 private:
  ClubBattlePointRewardData ReadRow(const Row& row) override;
};

struct ClubBattleRankingRewardData {
  int rankMin, rankMax;
  std::string rankIcon;
  ClubBattleRewards rewards;
};

/// What a member gets for the rank of their club in the club war.
class ClubBattleRankingRewardTBL : public ListTable<ClubBattleRankingRewardTBL, ClubBattleRankingRewardData> {
 public:
  static const ClubBattleRankingRewardData* GetRewardData(int ranking) {
    return FindRow([&](const auto& row) { return row.rankMin <= ranking && ranking <= row.rankMax; });
  }

 private:
  ClubBattleRankingRewardData ReadRow(const Row& row) override;
};
