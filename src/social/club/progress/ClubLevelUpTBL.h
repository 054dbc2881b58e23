#pragma once

#include "app/tables/Table.h"

struct ClubLevelUpData {
  struct RewardData {
    int itemID, itemCount;
  };

  int level;
  /// The experience that a club needs to get here from the level before.
  int64_t levelUpExp;
  int memberCount;
  RewardData reward;
  int buffSlotCount;
  /// The experience that a club needs in all to reach this level; the table adds it up while it is read.
  int64_t accLevelupExp = 0;
};

/// What a club needs to reach each level, and the reward, members and buff slots that come with it.
class ClubLevelUpTBL : public KeyedTable<ClubLevelUpTBL, ClubLevelUpData, &ClubLevelUpData::level> {
 public:
  static int maxLevel();
  /// The most buff slots of any level.
  static int maxSlotCount();

 private:
  ClubLevelUpData ReadRow(const Row& row) override;
  void Add(ClubLevelUpData&& data) override;
};
