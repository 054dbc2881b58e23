/*
 * Loads the steps of inventory growth and finds one by type and size; both must match exactly, so
 * a size between two steps finds nothing.
 */
#include "team/inventory/ManageInventoryTBL.h"

TABLE(ManageInventoryTBL)

ManageInventoryTBLData ManageInventoryTBL::ReadRow(const Row& row) {
  return {.type = row.Int(0), .Num = row.Int(1), .IncreaseNum = row.Int(2), .Cost = row.Int(3)};
}

const ManageInventoryTBLData* ManageInventoryTBL::GetCost(int num, int type) {
  return FindRow([&](const auto& step) { return step.type == type && step.Num == num; });
}
