#include "crafting/monster/MosterMaterialTBL.h"

#include "cards/recipes/PlayerMaterialCells.h"

TABLE(MosterMaterialTBL)

const MosterMaterialData* MosterMaterialTBL::GetData(int eventType, int monsterID) {
  return FindRow([&](const auto& row) { return row.eventType == eventType && row.monsterID == monsterID; });
}

MosterMaterialData MosterMaterialTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), ReadPlayerMaterials(row, 2, PLAYER_MAX)};
}
