/*
 * Finds craftable cards by type and id, by release, or by a player used as material. The last goes
 * through `LegendMaterialTBL`, so it needs the rows of both tables.
 */
#include "cards/recipes/LegendPlayerListTBL.h"

#include "cards/recipes/LegendMaterialTBL.h"

TABLE(LegendPlayerListTBL)

const LegendPlayerTBLData* LegendPlayerListTBL::GetData(int cardType, int legendUID) {
  return FindRow([&](const auto& row) { return row.cardType == cardType && row.legendUID == legendUID; });
}

std::vector<const LegendPlayerTBLData*> LegendPlayerListTBL::GetDataListByReleaseNo(int cardType, int releaseNo) {
  return FindRows([&](const auto& row) { return row.cardType == cardType && row.releaseNo == releaseNo; });
}

const LegendPlayerTBLData* LegendPlayerListTBL::GetDataByPlayerMaterial(int playerMaterialID) {
  // If several recipes need the player, only the first one's card is found.
  auto* recipe = LegendMaterialTBL::GetDataByPlayerID(playerMaterialID);
  return recipe ? GetData(recipe->type, recipe->legendUID) : nullptr;
}

bool LegendPlayerListTBL::IsPrimeLegend(int playerID) {
  auto rows = FindRows(&LegendPlayerTBLData::playerID, playerID);
  // A player may have several rows, and the last one decides: types 0 then 1 give true, so his
  // rows of type 0 must come first.
  return !rows.empty() && rows.back()->cardType != 0;
}

LegendPlayerTBLData LegendPlayerListTBL::ReadRow(const Row& row) {
  // The values fill the fields by position, so their order must follow the struct's declaration.
  return {row.Int(0),       row.Int(1),   row.Int(2),      row.Enum<LegendPlayerTBLData::Position>(3),
          row.Int(4),       row.Float(5), row.Int(6),      row.Int(7),
          row.Int(8),       row.Int(9),   row.Int(10),     row.StringId(11),
          row.StringId(12), row.Int(13),  row.StringId(14)};
}
