#include "crafting/legend/LegendMaterialTBL.h"

TABLE(LegendMaterialTBL)

const Legend::LegendMaterialTBLData* LegendMaterialTBL::GetDataByPlayerID(int playerID) {
  return FindRow([&](const auto& recipe) {
    return FindIf(recipe.lstPlayerData, [&](const PlayerMaterialData& slot) { return slot.playerID == playerID; });
  });
}

Legend::LegendMaterialTBLData LegendMaterialTBL::ReadRow(const Row& row) {
  constexpr int kFirstSlot = 4 + 2 * TROPHY_MAX, kSlotCells = 11;
  Legend::LegendMaterialTBLData recipe{row.Int(0), row.Int(1), row.Int(2), row.Int(3), {}};
  for (int slot = 0; slot < PLAYER_MAX; ++slot) {
    auto [playerID, fixEnchant, fixRank, fixIsAwakening, kind, team, overall, enchant, rank, isAwakening, position] =
        row.Ints<kSlotCells>(kFirstSlot + slot * kSlotCells);
    recipe.lstPlayerData.push_back({playerID, fixEnchant, fixRank, fixIsAwakening > 0, kind, team, overall, enchant,
                                    rank, position, isAwakening > 0});
  }
  return recipe;
}
