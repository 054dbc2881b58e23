/*
 * Turns a row of the achievement table into a `MissionAchievementData`.
 */
#include "social/missions/tables/MissionAchievementTBL.h"

TABLE(MissionAchievementTBL)

MissionAchievementData MissionAchievementTBL::ReadRow(const Row& row) {
  // Items and counts alternate from cell 13 on: the first level has 13 and 14, the second 15 and
  // 16, the fifth 21 and 22.
  return {.UID = row.Int(0),
          .nMission_Group = row.Ints<3>(1),
          .szMission_Small_Name = row.StringId(4),
          .szMission_Text = row.StringId(5),
          .nMission_Type = row.Int(6),
          .nMission_Condition = row.Ints<5>(8),
          .nReward_Item = row.Ints<5>(13, 2),
          .nReward_Count = row.Ints<5>(14, 2),
          .szLarge_String = row.StringId(24),
          .szNormal_String = row.StringId(26)};
}
