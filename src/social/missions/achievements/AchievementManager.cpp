#include "social/missions/achievements/AchievementManager.h"

#include "social/missions/tables/MissionAchievementTBL.h"

using Entry = AchievementManager::Entry;

AchievementState AchievementManager::CheckComplete(const AchievementData& data) {
  if (data.nClearLevel >= MissionAchievementData::maxLevel) return AchievementState::Complete;
  int goal = At(data.missionAchieveData->nMission_Condition, data.nClearLevel);
  return data.nProgress < goal ? AchievementState::Progress : AchievementState::Reward;
}

void AchievementManager::InitAchievementList() {
  m_achieveList.Clear();
  for (const auto& row : MissionAchievementTBL::Rows())
    m_achieveList.Add(row.UID, MakePtr<AchievementData>(row.UID, MissionAchievementTBL::Keep(&row)));
  TotalCount = Count(m_achieveList) * MissionAchievementData::maxLevel;
  CheckCompleteCount();
}

void AchievementManager::ApplyAchievementData(int nUID, int nProgress, int nLevel) {
  Entry achievement = GetAchievementData(nUID);
  if (!achievement) return;
  achievement->nProgress = nProgress;
  achievement->nClearLevel = nLevel;
  achievement->state = CheckComplete(*achievement);
}

void AchievementManager::CheckCompleteCount() {
  CompelteCount = RewardableCount = 0;
  for (const auto& [uid, achievement] : m_achieveList) {
    CompelteCount += achievement->nClearLevel;
    RewardableCount += achievement->state == AchievementState::Reward;
  }
}

std::vector<Entry> AchievementManager::Below(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const {
  std::vector<Entry> found;
  const auto& groups = data.missionAchieveData->nMission_Group;
  for (const auto& [uid, achievement] : m_achieveList) {
    if (std::equal(groups.begin(), groups.begin() + ToInt(type) + 1,
                   achievement->missionAchieveData->nMission_Group.begin()))
      found.push_back(achievement);
  }
  return found;
}

std::vector<Entry> AchievementManager::GetAchievementDataByGroup(ELEMENT_ACHIEVEMENT_TYPE groupType,
                                                                 const AchievementData& parent) const {
  std::vector<Entry> entries;
  std::set<int> groups;
  for (const auto& [uid, achievement] : m_achieveList) {
    const auto& own = achievement->missionAchieveData->nMission_Group;
    bool isBeside =
        std::equal(own.begin(), own.begin() + ToInt(groupType), parent.missionAchieveData->nMission_Group.begin());
    if (isBeside && groups.insert(own[ToInt(groupType)]).second) entries.push_back(achievement);
  }
  return entries;
}

bool AchievementManager::CheckStateReward(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const {
  return std::ranges::any_of(Below(type, data), [](const Entry& it) { return it->state == AchievementState::Reward; });
}

bool AchievementManager::CheckStateAllComplete(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const {
  return std::ranges::all_of(Below(type, data),
                             [](const Entry& it) { return it->state == AchievementState::Complete; });
}

std::pair<int, int> AchievementManager::CountLevels(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const {
  std::pair levels{0, 0};
  for (const Entry& achievement : Below(type, data)) {
    levels.first += achievement->nClearLevel;
    levels.second += MissionAchievementData::maxLevel;
  }
  return levels;
}
