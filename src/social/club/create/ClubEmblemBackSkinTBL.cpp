#include "social/club/create/ClubEmblemBackSkinTBL.h"

TABLE(ClubEmblemBackSkinTBL)

EmblemBackSkinData ClubEmblemBackSkinTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0), .rescName = row.Text(1)};
}
