#pragma once

#include "app/tables/Table.h"

struct MissionNewPlayerData {
  NESTED_ENUM(RewardItemType, int, None, /*by its player id*/ PlayerCard, Item)

  bool isNotToast() const { return nIsNotToast == 1; }

  int nID, nType, nTeam, nMission_Stage;
  StringId szMission_Text;
  int nMission_Type, nMission_Condition;
  RewardItemType nReward_Type;
  int nReward_Item;
  int nReward_Count, link_Type, link_SubType, nTerm;
  int nIsNotToast;
};

/// The missions for new (type 1) and returning (type 2) users, which open one after the other. They differ from one
/// baseball club to another. The table may have several sets of them, numbered by `term`; the server says which one
/// applies.
class MissionNewPlayerTBL : public ListTable<MissionNewPlayerTBL, MissionNewPlayerData> {
 public:
  static std::vector<const MissionNewPlayerData*> GetTeamData(int type, int team, int term);
  static int GetCount(int type, int team, int term) { return Count(GetTeamData(type, team, term)); }
  /// If several rows have the same `missionStage`, the last one counts.
  static const MissionNewPlayerData* GetData(int type, int team, int missionStage, int term);

 private:
  MissionNewPlayerData ReadRow(const Row& row) override;
};
