#pragma once

#include "app/tables/Table.h"

struct MissionDailyTBLData {
  int nUID;
  StringId szMission_Name, szMission_Text;
  int nMission_Type, nMission_Condition, nReward_Item, nReward_Count;
  std::string szIcon;
  int nLink_Type, nLink_SubType;
};

/// The daily missions.
// Partial: only the columns and look-ups that are read so far.
class MissionDailyTBL : public KeyedTable<MissionDailyTBL, MissionDailyTBLData, &MissionDailyTBLData::nUID> {
  MissionDailyTBLData ReadRow(const Row& row) override;
};
