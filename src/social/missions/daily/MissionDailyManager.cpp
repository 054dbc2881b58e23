#include "social/missions/daily/MissionDailyManager.h"

#include "social/missions/tables/MissionDailyTBL.h"

void MissionDailyManager::InitMissionDaily() {
  m_missionDailyList.clear();
  for (const auto& row : MissionDailyTBL::Rows()) m_missionDailyList.push_back({MissionDailyTBL::Keep(&row)});
}
