/*
 * Reads and finds the weekly missions of clubs.
 */
#include "social/missions/tables/MissionClubWeeklyTBL.h"

TABLE(MissionClubWeeklyTBL)

MissionClubWeeklyData MissionClubWeeklyTBL::ReadRow(const Row& row) {
  // The level takes cell 0, so the mission starts one cell later.
  return {.level = row.Int(0), .defaultData = MissionClubData::Read(row, 1)};
}

const MissionClubWeeklyData* MissionClubWeeklyTBL::GetData(int uID) {
  // Needs a lambda, as `uID` lies inside a nested struct.
  return FindRow([&](const auto& row) { return row.defaultData.uID == uID; });
}
