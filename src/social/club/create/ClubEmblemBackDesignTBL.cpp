#include "social/club/create/ClubEmblemBackDesignTBL.h"

TABLE(ClubEmblemBackDesignTBL)

EmblemBackDesignData ClubEmblemBackDesignTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0), .rescName = row.Text(1)};
}
