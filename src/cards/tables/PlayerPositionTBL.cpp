/*
 * Reads a player's id and his eleven fielding values.
 */
#include "cards/tables/PlayerPositionTBL.h"

TABLE(PlayerPositionTBL)

PlayerPositionData PlayerPositionTBL::ReadRow(const Row& row) {
  PlayerPositionData data{row.Int(0)};
  // Cells 4 to 14 fill the entries from C onwards; those before C keep their default.
  std::ranges::copy(row.Ints<11>(4), data.position.begin() + ToInt(PlayerPosition::C));
  return data;
}
