/*
 * Reads the daily missions from the table.
 */
#include "social/missions/tables/MissionDailyTBL.h"

TABLE(MissionDailyTBL)

MissionDailyTBLData MissionDailyTBL::ReadRow(const Row& row) {
  // The cells run from 0 to 9 in the order of the fields, so a column inserted in the table shifts
  // all those after it.
  return {.nUID = row.Int(0),
          .szMission_Name = row.StringId(1),
          .szMission_Text = row.StringId(2),
          .nMission_Type = row.Int(3),
          .nMission_Condition = row.Int(4),
          .nReward_Item = row.Int(5),
          .nReward_Count = row.Int(6),
          .szIcon = row.Text(7),
          .nLink_Type = row.Int(8),
          .nLink_SubType = row.Int(9)};
}
