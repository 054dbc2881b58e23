#include "cards/equipment/EquipListTBL.h"

#include "cards/AddStatCells.h"

TABLE(EquipListTBL)

PlayerEquipData EquipListTBL::ReadRow(const Row& row) {
  return {.uniqueID = row.Int(0),
          .equipType = row.Int(2),
          .grade = row.Int(3),
          .position = row.Int(4),
          .isAwakening = row.Int(5) > 0,
          .showing = row.Int(6),
          .AIshowing = row.Int(7),
          .partsItemLeft = row.Int(8),
          .partsItemRight = row.Int(9),
          .partsItemLeft_Guard = row.Int(10),
          .partsItemRight_Guard = row.Int(11),
          .addStat = ReadAddStats(row, 12, 3),
          .transcendItemID = row.Int(18),
          .setID = row.Int(19)};
}
