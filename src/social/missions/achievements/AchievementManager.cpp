#include "social/missions/achievements/AchievementManager.h"

#include "social/missions/tables/MissionAchievementTBL.h"

void AchievementManager::InitAchievementList() {
  m_achieveList.Clear();
  for (const auto& row : MissionAchievementTBL::Rows())
    m_achieveList.Add(row.UID, {row.UID, MissionAchievementTBL::Keep(&row)});
  TotalCount = Count(m_achieveList) * MissionAchievementData::maxLevel;
}
