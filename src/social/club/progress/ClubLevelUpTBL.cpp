#include "social/club/progress/ClubLevelUpTBL.h"

TABLE(ClubLevelUpTBL)

ClubLevelUpData ClubLevelUpTBL::ReadRow(const Row& row) {
  return {.level = row.Int(0),
          .levelUpExp = row.Long(1),
          .memberCount = row.Int(2),
          .reward = {.itemID = row.Int(3), .itemCount = row.Int(4)},
          .buffSlotCount = row.Int(5)};
}

void ClubLevelUpTBL::Add(ClubLevelUpData&& data) {
  data.accLevelupExp = data.levelUpExp + (lstData->empty() ? 0 : lstData->back().accLevelupExp);
  KeyedTable::Add(std::move(data));
}

int ClubLevelUpTBL::maxLevel() {
  int highest = 0;
  for (const ClubLevelUpData& row : Rows()) highest = std::max(highest, row.level);
  return highest;
}

int ClubLevelUpTBL::maxSlotCount() {
  int most = 0;
  for (const ClubLevelUpData& row : Rows()) most = std::max(most, row.buffSlotCount);
  return most;
}
