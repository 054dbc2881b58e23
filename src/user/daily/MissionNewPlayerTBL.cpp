#include "user/daily/MissionNewPlayerTBL.h"

TABLE(MissionNewPlayerTBL)

MissionNewPlayerData MissionNewPlayerTBL::ReadRow(const Row& row) {
  return {.nID = row.Int(0),
          .nType = row.Int(1),
          .nTeam = row.Int(2),
          .nMission_Stage = row.Int(3),
          .szMission_Text = row.StringId(4),
          .nMission_Type = row.Int(5),
          .nMission_Condition = row.Int(6),
          .nReward_Type = MissionNewPlayerData::RewardItemType(row.Int(7)),
          .nReward_Item = row.Int(8),
          .nReward_Count = row.Int(9),
          .link_Type = row.Int(10),
          .link_SubType = row.Int(11),
          .nTerm = row.Int(12),
          .nIsNotToast = row.Int(13)};
}

std::vector<const MissionNewPlayerData*> MissionNewPlayerTBL::GetTeamData(int type, int team, int term) {
  return FindRows([&](const auto& row) { return row.nType == type && row.nTeam == team && row.nTerm == term; });
}

const MissionNewPlayerData* MissionNewPlayerTBL::GetData(int type, int team, int missionStage, int term) {
  const MissionNewPlayerData* found = nullptr;
  for (const auto* row : GetTeamData(type, team, term)) {
    if (row->nMission_Stage == missionStage) found = row;
  }
  return found;
}
