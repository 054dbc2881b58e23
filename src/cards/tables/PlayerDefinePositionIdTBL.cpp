/*
 * Takes a position and its two string ids from cells 0 to 2.
 */
#include "cards/tables/PlayerDefinePositionIdTBL.h"

TABLE(PlayerDefinePositionIdTBL)

PlayerDefinePositionIdData PlayerDefinePositionIdTBL::ReadRow(const Row& row) {
  return {row.Enum<PlayerPosition>(0), row.Int(1), row.Int(2)};
}
