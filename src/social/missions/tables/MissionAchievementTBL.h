/*
 * Describes an achievement with its levels, and the table that finds it by `UID`.
 */
#pragma once

#include "app/tables/Table.h"

struct MissionAchievementData {
  // Must match the `Ints<5>` reads in `ReadRow`.
  static constexpr int maxLevel = 5;

  int UID;
  std::array<int, 3> nMission_Group;
  StringId szMission_Small_Name, szMission_Text;
  int nMission_Type;
  // The same index in this and the next two arrays means the same level, with 0 for the first.
  std::array<int, maxLevel> nMission_Condition;
  std::array<int, maxLevel> nReward_Item;
  std::array<int, maxLevel> nReward_Count;
  StringId szLarge_String, szNormal_String;
};

/// The achievements, each with five levels.
class MissionAchievementTBL
    : public KeyedTable<MissionAchievementTBL, MissionAchievementData, &MissionAchievementData::UID> {
  MissionAchievementData ReadRow(const Row& row) override;
};
