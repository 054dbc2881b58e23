/*
 * Keeps the daily missions of clubs in a list that is searched by id.
 */
#pragma once

#include "app/tables/Table.h"
#include "social/missions/tables/MissionClubData.h"

/// The daily missions of clubs.
class MissionClubDailyTBL : public ListTable<MissionClubDailyTBL, MissionClubData> {
 public:
  // Compares `uID`, not `group`, which comes first in the row.
  static const MissionClubData* GetData(int uID) { return FindRow(&MissionClubData::uID, uID); }

 private:
  MissionClubData ReadRow(const Row& row) override;
};
