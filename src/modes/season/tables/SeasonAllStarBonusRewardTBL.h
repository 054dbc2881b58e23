#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

struct SeasonAllStarBonusReward {
  int level = 0;
  ItemUnit item;
};

/// The reward for taking part in the all-star game.
class SeasonAllStarBonusRewardTBL
    : public KeyedTable<SeasonAllStarBonusRewardTBL, SeasonAllStarBonusReward, &SeasonAllStarBonusReward::level> {
 public:
  /// Empty if the level has no reward.
  static ItemUnit GetData(int level);

 private:
  SeasonAllStarBonusReward ReadRow(const Row& row) override { return {row.Int(0), {row.Int(1), row.Int(2)}}; }
};
