#include "social/missions/daily/MissionDailyManager.h"

#include "app/frame/AccountManagers.h"
#include "social/missions/tables/MissionDailyTBL.h"

ACCOUNT(MissionDailyManager, InitMissionDaily())

void MissionDailyManager::InitMissionDaily() {
  m_missionDailyList.clear();
  for (const auto& row : MissionDailyTBL::Rows()) m_missionDailyList.push_back({MissionDailyTBL::Keep(&row)});
}

void MissionDailyManager::ResetMissionDaily() {
  for (MissionDailyData& mission : m_missionDailyList) mission = {mission.m_data};
}

MissionDailyData* MissionDailyManager::Find(int nUID) {
  return FindIf(m_missionDailyList, [&](const auto& mission) { return mission.m_data->nUID == nUID; });
}

const MissionDailyData* MissionDailyManager::GetMissionDailyData(int nUID) const {
  return const_cast<MissionDailyManager*>(this)->Find(nUID);
}

int MissionDailyManager::CountOf(MissionState state) const {
  return std::ranges::count(m_missionDailyList, state, &MissionDailyData::eState);
}

bool MissionDailyManager::ApplyDailyMission(int nUID, int count, bool isRecv) {
  MissionDailyData* mission = Find(nUID);
  if (!mission) return false;
  int goal = mission->m_data->nMission_Condition;
  mission->nCurCount = std::min(count, goal);
  mission->isRecieve = isRecv;
  mission->eState = MissionStateOf(count, goal, isRecv);
  return true;
}

bool MissionDailyManager::CompleteDailyMission(int nUID) {
  const MissionDailyData* mission = Find(nUID);
  return mission && ApplyDailyMission(nUID, mission->m_data->nMission_Condition, true);
}

void MissionDailyManager::SortDailyMission() {
  std::ranges::stable_sort(m_missionDailyList, {}, [](const MissionDailyData& mission) {
    return std::tuple(!mission.m_data->isFinishMission(), mission.eState, mission.m_data->nUID);
  });
}

void MissionDailyManager::CheckFinishMission() {
  for (const MissionDailyData& mission : m_missionDailyList) {
    if (mission.m_data->isFinishMission())
      ApplyDailyMission(mission.m_data->nUID, GetCompleteCount(), mission.isRecieve);
  }
}
