/*
 * Reads the list of craftable cards and searches it. Look-ups by card id or release see only the
 * type selected in LegendManager, so their result changes with that selection. Those by player or
 * by material ignore it.
 */
#include "crafting/legend/LegendPlayerListTBL.h"

#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendMaterialTBL.h"

TABLE(LegendPlayerListTBL)

const LegendPlayerTBLData* LegendPlayerListTBL::GetData(int legendUID) {
  return FindRow([&](const auto& row) {
    return row.legendUID == legendUID && LegendManager::Inst().IsSelectCardType(row.cardType);
  });
}

std::vector<const LegendPlayerTBLData*> LegendPlayerListTBL::GetDataListByReleaseNo(int releaseNo) {
  return FindRows([&](const auto& row) {
    return row.releaseNo == releaseNo && LegendManager::Inst().IsSelectCardType(row.cardType);
  });
}

// Goes from the player to the first recipe that asks for him, then to that recipe's card; null if
// either is missing.
const LegendPlayerTBLData* LegendPlayerListTBL::GetDataByPlayerMaterial(int playerMaterialID) {
  auto* recipe = LegendMaterialTBL::GetDataByPlayerID(playerMaterialID);
  if (!recipe) return nullptr;
  // A legend card and a top card may share an id.
  return FindRow([&](const auto& row) { return row.legendUID == recipe->legendUID && row.cardType == recipe->type; });
}

bool LegendPlayerListTBL::IsPrimeLegend(int playerID) {
  auto rows = FindRows(&LegendPlayerTBLData::playerID, playerID);
  // The last row decides: a player listed first with type 0 and later with type 1 counts as prime,
  // one without rows does not.
  return !rows.empty() && rows.back()->cardType != 0;
}

LegendPlayerTBLData LegendPlayerListTBL::ReadRow(const Row& row) {
  return {row.Int(0),       row.Int(1),   row.Int(2),      row.Enum<LegendPlayerTBLData::Position>(3),
          row.Int(4),       row.Float(5), row.Int(6),      row.Int(7),
          row.Int(8),       row.Int(9),   row.Int(10),     row.StringId(11),
          row.StringId(12), row.Int(13),  row.StringId(14)};
}
