/*
 * Reads the releases and finds one by index and selected card type, as both kinds of cards may use
 * the same index.
 */
#include "crafting/legend/LegendLaunchTBL.h"

#include "crafting/legend/LegendManager.h"

TABLE(LegendLaunchTBL)

const LegendLaunchTBLData* LegendLaunchTBL::GetDataListByIndex(int index) {
  return FindRow(
      [&](const auto& row) { return row.index == index && LegendManager::Inst().IsSelectCardType(row.type); });
}

LegendLaunchTBLData LegendLaunchTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.StringId(3)};
}
