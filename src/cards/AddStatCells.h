#pragma once

#include "app/tables/TableReader.h"
#include "cards/AddStatData.h"

/// Reads `count` bonuses from a table row, beginning with cell `first`. Each takes two cells: its kind and its value.
inline std::vector<AddStatData> ReadAddStats(const Row& row, int first, int count) {
  std::vector<AddStatData> stats;
  for (int cell = first; cell < first + 2 * count; cell += 2)
    stats.push_back(AddStatData(row.Enum<AddStatType>(cell), row.Int(cell + 1)));
  return stats;
}
