#include "user/trophies/TrophyTBL.h"

TABLE(TrophyTBL)

TrophyTBLData TrophyTBL::ReadRow(const Row& row) {
  return {.UID = row.Int(0),
          .group = row.Int(1),
          .kind = row.Int(2),
          .difficulty = row.Int(3),
          .name = row.StringId(4),
          .desc = row.StringId(5),
          .type = row.Enum<TrophyDefineType>(6),
          .condition = row.Int(7),
          .iconName = row.Text(8),
          .linkType_Scene = row.Int(9),
          .linkType_SubScene = row.Int(10)};
}
