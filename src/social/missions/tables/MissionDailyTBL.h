#pragma once

#include "app/tables/Table.h"

struct MissionDailyTBLData {
  /// True for the mission that asks the user to receive the rewards of a certain number of other daily missions.
  bool isFinishMission() const { return nMission_Type == 91; }

  int nUID;
  StringId szMission_Name, szMission_Text;
  int nMission_Type, nMission_Condition, nReward_Item, nReward_Count;
  std::string szIcon;
  int nLink_Type, nLink_SubType;
};

/// The daily missions.
class MissionDailyTBL : public ListTable<MissionDailyTBL, MissionDailyTBLData> {
 public:
  static const MissionDailyTBLData* GetData(int nUID) { return FindRow(&MissionDailyTBLData::nUID, nUID); }

 private:
  MissionDailyTBLData ReadRow(const Row& row) override;
};
