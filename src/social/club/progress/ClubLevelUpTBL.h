#pragma once

#include "app/tables/Table.h"

struct ClubLevelUpData {
  struct RewardData {
    int itemID, itemCount;
  };

  int level;
  /// The experience that it takes from the level before.
  int64_t levelUpExp;
  int memberCount;
  RewardData reward;
  int buffSlotCount;
  /// The experience that it takes altogether; the table adds it up while it is read.
  int64_t accLevelupExp = 0;
};

/// What each club level takes and what it opens.
class ClubLevelUpTBL : public KeyedTable<ClubLevelUpTBL, ClubLevelUpData, &ClubLevelUpData::level> {
 public:
  static int maxLevel();
  /// The most buff slots of any level.
  static int maxSlotCount();

 private:
  ClubLevelUpData ReadRow(const Row& row) override;
  void Add(ClubLevelUpData&& data) override;
};
