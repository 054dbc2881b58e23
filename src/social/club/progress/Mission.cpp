#include "social/club/progress/Mission.h"

#include "social/missions/tables/MissionClubDailyTBL.h"
#include "social/missions/tables/MissionClubWeeklyTBL.h"

namespace Club {

bool MissionData::Setting() {
  const MissionClubData* row = MissionClubDailyTBL::GetData(uID);
  if (auto* weekly = MissionClubWeeklyTBL::GetData(uID); weekly && !row) row = &weekly->defaultData;
  if (row) data = MakePtr<MissionClubData>(*row);
  return data != nullptr;
}

MissionState MissionData::state() const {
  if (condition < data->condition) return MissionState::Doing;
  return isRecv() ? MissionState::Complete : MissionState::Reward;
}

std::vector<int> Mission::GetClearReward(ClubMissionType type) const {
  std::vector<int> claimable;
  for (const MissionData& mission : GetMissionList(type)) {
    if (mission.state() == MissionState::Reward) claimable.push_back(mission.uID);
  }
  return claimable;
}

Mission::List Mission::Sorted(List missions) {
  std::erase_if(missions, [](MissionData& mission) {
    if (mission.Setting()) return false;
    Log::Warning(Format("Club Mission Data is Not Fine !! - uID : {0}", mission.uID));
    return true;
  });
  std::ranges::sort(missions, {}, [](const MissionData& mission) { return std::pair(mission.state(), mission.uID); });
  return missions;
}

}  // namespace Club
