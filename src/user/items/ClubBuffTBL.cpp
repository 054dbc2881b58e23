#include "user/items/ClubBuffTBL.h"

TABLE(ClubBuffTBL)

ClubBuffData ClubBuffTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0),
          .itemUID = row.Int(1),
          .buffType = row.Enum<ClubBuffType>(2),
          .buffEffType = row.Int(3),
          .buffValue = row.Int(4),
          .buffLevel = row.Int(5),
          .needLevel = row.Int(6),
          .remainTime = row.Int(7),
          .orderNo = row.Int(8),
          .scene = row.Int(9),
          .subScene = row.Int(10)};
}

int ClubBuffTBL::maxLevel() {
  int highest = 0;
  for (const ClubBuffData& row : Rows()) highest = std::max(highest, row.needLevel);
  return highest;
}
