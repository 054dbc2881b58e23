#include "social/club/create/ClubEmblemBackColorTBL.h"

TABLE(ClubEmblemBackColorTBL)

EmblemBackColorData ClubEmblemBackColorTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0), .iconID = row.Int(1), .color = {row.Float(2), row.Float(3), row.Float(4)}};
}
