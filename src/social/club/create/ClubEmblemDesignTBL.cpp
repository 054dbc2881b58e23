#include "social/club/create/ClubEmblemDesignTBL.h"

TABLE(ClubEmblemDesignTBL)

EmblemDesignData ClubEmblemDesignTBL::ReadRow(const Row& row) { return {.uID = row.Int(0), .rescName = row.Text(1)}; }
