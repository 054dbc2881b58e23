#pragma once

#include "app/tables/TableReader.h"
#include "cards/recipes/PlayerMaterial.h"

/// Reads `count` player slots of a recipe from a table row, beginning with cell `first`.
inline std::vector<PlayerMaterialData> ReadPlayerMaterials(const Row& row, int first, int count) {
  constexpr int kSlotCells = 11;
  std::vector<PlayerMaterialData> slots;
  for (int slot = 0; slot < count; ++slot) {
    auto [playerID, fixEnchant, fixRank, fixIsAwakening, kind, team, overall, enchant, rank, isAwakening, position] =
        row.Ints<kSlotCells>(first + slot * kSlotCells);
    slots.push_back({playerID, fixEnchant, fixRank, fixIsAwakening > 0, kind, team, overall, enchant, rank, position,
                     isAwakening > 0});
  }
  return slots;
}
