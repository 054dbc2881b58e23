#pragma once

#include "app/tables/Table.h"

struct ClubLevelUpData {
  int level;
  int64_t levelUpExp;
  int memberCount, buffSlotCount;
};

/// What each club level takes and what it opens.
// Partial: only the columns and look-ups that are read so far.
class ClubLevelUpTBL : public KeyedTable<ClubLevelUpTBL, ClubLevelUpData, &ClubLevelUpData::level> {
 public:
  /// The most buff slots of any level.
  static int maxSlotCount();

 private:
  ClubLevelUpData ReadRow(const Row& row) override;
};
