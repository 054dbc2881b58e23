/*
 * Reads enchant ranges and finds the one that holds a level.
 */
#include "cards/tables/PlayerDefineEnchantTBL.h"

TABLE(PlayerDefineEnchantTBL)

PlayerDefineEnchantData PlayerDefineEnchantTBL::ReadRow(const Row& row) {
  return {row.Int(0),  row.Int(1),  row.Int(2),  row.Text(3), row.Text(4), row.Text(5),
          row.Text(6), row.Text(7), row.Text(8), row.Text(9), row.Text(10)};
}

// Both ends belong to the range; if ranges overlap, the first row wins.
const PlayerDefineEnchantData* PlayerDefineEnchantTBL::GetData(int enchant) {
  return FindRow([&](const auto& data) { return data.enchant_min <= enchant && enchant <= data.enchant_max; });
}
