/*
 * Reads daily club missions, whose cells start at 0.
 */
#include "social/missions/tables/MissionClubDailyTBL.h"

TABLE(MissionClubDailyTBL)

MissionClubData MissionClubDailyTBL::ReadRow(const Row& row) { return MissionClubData::Read(row, 0); }
