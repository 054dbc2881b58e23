#include "social/club/progress/ClubLevelUpTBL.h"

TABLE(ClubLevelUpTBL)

ClubLevelUpData ClubLevelUpTBL::ReadRow(const Row& row) {
  return {.level = row.Int(0), .levelUpExp = row.Long(1), .memberCount = row.Int(2), .buffSlotCount = row.Int(5)};
}

int ClubLevelUpTBL::maxSlotCount() {
  int most = 0;
  for (const ClubLevelUpData& row : Rows()) most = std::max(most, row.buffSlotCount);
  return most;
}
