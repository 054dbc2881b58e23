/*
 * Reads the crafting recipes and finds one by a player that its slots ask for.
 */
#include "crafting/legend/LegendMaterialTBL.h"

#include "cards/PlayerMaterialCells.h"

TABLE(LegendMaterialTBL)

const Legend::LegendMaterialTBLData* LegendMaterialTBL::GetDataByPlayerID(int playerID) {
  return FindRow([&](const auto& recipe) {
    return FindIf(recipe.lstPlayerData, [&](const PlayerMaterialData& slot) { return slot.playerID == playerID; });
  });
}

Legend::LegendMaterialTBLData LegendMaterialTBL::ReadRow(const Row& row) {
  // The player slots start after four single columns and two for each trophy: 4 + 2 * 4 = 12.
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), ReadPlayerMaterials(row, 4 + 2 * TROPHY_MAX, PLAYER_MAX)};
}
