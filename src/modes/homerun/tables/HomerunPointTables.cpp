/*
 * Finds points by range or by target id; a value outside the ranges quietly gives 0, while an
 * unknown target is logged.
 */
#include "modes/homerun/tables/HomerunPointTables.h"

#include "app/tables/MissingRow.h"

TABLE(HomerunDistancePointTBL)
TABLE(HomerunGoalPointTBL)
TABLE(HomerunCrashPointTBL)

int HomerunDistancePointTBL::GetPoint(float distance) {
  // Gaps score nothing: with ranges 90 to 100 and 101 to 110, a distance of 100.5 gives 0.
  auto* range = FindRow([&](const auto& row) { return row.distMin <= distance && distance <= row.distMax; });
  return range ? range->point : 0;
}

int HomerunGoalPointTBL::GetGoalPoint(int point) {
  auto* range = FindRow([&](const auto& row) { return row.minPoint <= point && point <= row.maxPoint; });
  return range ? range->goalPoint : 0;
}

const HomerunCrashPointData* HomerunCrashPointTBL::GetData(int uID) {
  return OrLogMissing<HomerunCrashPointTBL>(Find(uID), "data({0})", uID);
}
