/*
 * Reads kind, level and points from each row; a lookup returns the first row that matches both
 * kind and level.
 */
#include "cards/tables/ManageLevelupGivePointTBL.h"

TABLE(ManageLevelupGivePointTBL)

ManageLevelupGivePointData ManageLevelupGivePointTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2)};
}

const ManageLevelupGivePointData* ManageLevelupGivePointTBL::GetData(int kind, int level) {
  return FindRow([&](const auto& data) { return data.playerKind == kind && data.level == level; });
}
