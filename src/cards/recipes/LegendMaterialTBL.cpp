/*
 * Turns each row into a recipe with trophies and player slots, and finds a recipe by its card or
 * by a player it names.
 */
#include "cards/recipes/LegendMaterialTBL.h"

#include "cards/recipes/PlayerMaterialCells.h"

TABLE(LegendMaterialTBL)

const Legend::LegendMaterialTBLData* LegendMaterialTBL::Find(int cardType, int legendUID) {
  return FindRow([&](const auto& recipe) { return recipe.type == cardType && recipe.legendUID == legendUID; });
}

const Legend::LegendMaterialTBLData* LegendMaterialTBL::GetDataByPlayerID(int playerID) {
  return FindRow([&](const auto& recipe) {
    // One matching slot is enough. Slots that name no player hold -1, so callers must pass a real
    // id.
    return FindIf(recipe.lstPlayerData, [&](const PlayerMaterialData& slot) { return slot.playerID == playerID; });
  });
}

Legend::LegendMaterialTBLData LegendMaterialTBL::ReadRow(const Row& row) {
  constexpr int kFirstTrophy = 4, kFirstSlot = kFirstTrophy + 2 * TROPHY_MAX;
  Legend::LegendMaterialTBLData data{
      .type = row.Int(0), .legendUID = row.Int(1), .completeTime = row.Int(2), .itemID = row.Int(3)};
  // Trophies are pairs of cells, 4 and 5 up to 10 and 11, and the player slots follow from 12.
  // Unused pairs are kept too, so the list always has `TROPHY_MAX` entries.
  for (int cell = kFirstTrophy; cell < kFirstSlot; cell += 2)
    data.lstTrophyData.push_back({.trophyUID = row.Int(cell), .value = row.Int(cell + 1)});
  data.lstPlayerData = ReadPlayerMaterials(row, kFirstSlot, PLAYER_MAX);
  return data;
}
