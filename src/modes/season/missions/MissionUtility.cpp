/*
 * Looks up the texts and limits of game missions in their tables, and finds season missions in the
 * list of `SeasonManager::missionMgr`. The season lookups find nothing until that list has been
 * built.
 */
#include "modes/season/missions/MissionUtility.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/tables/SeasonMissionTables.h"

namespace Season::Utility {

/// The mission's row; null if it lacks that level.
static const SeasonGameMissionData* GameMission(int missionID, int level) {
  // A row without the asked level counts as unknown, so callers can use `GetLevel` once they have
  // a row.
  const SeasonGameMissionData* row = SeasonGameMissionTBL::GetData(missionID);
  return row && FindIf(row->levels, [&](const auto& each) { return each.level == level; }) ? row : nullptr;
}

std::string GetGameMissionDesc(int missionID, int level, int goals, int streakRecord) {
  const SeasonGameMissionData* row = GameMission(missionID, level);
  // `goals` is passed as both the first and the third argument of the format, with the streak
  // between them.
  return row ? Manage::Utility::GetStringFormat(row->stringID, goals, streakRecord, goals) : "";
}

std::string GetGameMissionReward(int missionID, int level) {
  const SeasonGameMissionData* row = GameMission(missionID, level);
  return row ? Manage::Utility::GetItemName(row->GetLevel(level).itemID, row->GetLevel(level).itemValue) : "";
}

int GetComboMissionMaxCount(int level) {
  auto rewards = SeasonGameMissionComboRewardTBL::GetMissionRewards(level);
  // Relies on the rewards being in ascending order of `missionCombo`.
  return rewards.empty() ? 0 : rewards.back()->missionCombo;
}

int GetFirstSeasonMissionByGroup(int group) {
  int first = 0;
  for (const MissionInfo& mission : SeasonManager::Inst().missionMgr.lstInfo) {
    // The list isn't sorted by id, so all of it is searched. 0 means none found yet: ids 7, 3 and
    // 5 make `first` 7, then 3, and it stays 3.
    if (mission.group() == group && (first == 0 || mission.uID() < first)) first = mission.uID();
  }
  return first;
}

const MissionInfo* GetSeasonMissionInfoByID(int missionID) {
  return SeasonManager::Inst().missionMgr.GetMissionInfo(missionID);
}

}  // namespace Season::Utility
