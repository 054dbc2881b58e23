#pragma once

#include "app/tables/Table.h"
#include "social/missions/tables/MissionClubData.h"

struct MissionClubWeeklyData {
  int level;
  MissionClubData defaultData;
};

/// The weekly missions of clubs.
// Partial: only the columns and look-ups that are read so far.
class MissionClubWeeklyTBL : public ListTable<MissionClubWeeklyTBL, MissionClubWeeklyData> {
 public:
  static const MissionClubWeeklyData* GetData(int uID);

 private:
  MissionClubWeeklyData ReadRow(const Row& row) override;
};
