#pragma once

#include "app/tables/Table.h"

struct NewDailyMissionTBLData {
  int nUID, nTerm, nType, nMission_Stage;
  StringId szMission_Name, szMission_Text;
  int nMission_Type, nMission_Condition, nReward_Item, nReward_Count, link_Type, link_SubType;
};

/// Missions for new and returning users, one for each day. The start-up does not load this table: the game has the
/// missions of `MissionNewPlayerTBL` instead.
class NewDailyMissionTBL : public ListTable<NewDailyMissionTBL, NewDailyMissionTBLData> {
 public:
  static std::vector<const NewDailyMissionTBLData*> GetListData(int term, int userType) {
    return FindRows([&](const auto& row) { return row.nTerm == term && row.nType == userType; });
  }
  /// `stage` is the number of the mission, counted from 1; null if there is none.
  static const NewDailyMissionTBLData* GetData(int term, int userType, int stage) {
    return AtOrEmpty(GetListData(term, userType), stage - 1);
  }

 private:
  NewDailyMissionTBLData ReadRow(const Row& row) override {
    return {.nUID = row.Int(0),
            .nTerm = row.Int(1),
            .nType = row.Int(2),
            .nMission_Stage = row.Int(3),
            .szMission_Name = row.StringId(4),
            .szMission_Text = row.StringId(5),
            .nMission_Type = row.Int(6),
            .nMission_Condition = row.Int(7),
            .nReward_Item = row.Int(8),
            .nReward_Count = row.Int(9),
            .link_Type = row.Int(10),
            .link_SubType = row.Int(11)};
  }
};
