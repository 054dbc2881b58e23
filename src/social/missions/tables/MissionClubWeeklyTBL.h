/*
 * Puts a level beside a club mission, and finds the pair by the mission's id.
 */
#pragma once

#include "app/tables/Table.h"
#include "social/missions/tables/MissionClubData.h"

struct MissionClubWeeklyData {
  int level;
  // Has the same form as a daily mission, so code for `MissionClubData` serves both.
  MissionClubData defaultData;
};

/// The weekly missions of clubs.
class MissionClubWeeklyTBL : public ListTable<MissionClubWeeklyTBL, MissionClubWeeklyData> {
 public:
  static const MissionClubWeeklyData* GetData(int uID);

 private:
  MissionClubWeeklyData ReadRow(const Row& row) override;
};
