/*
 * Holds the season's missions as a sorted copy of the table's rows, each with its achievers.
 * `BuildMissionInfo` has to come first; `AddMissionClear` then collects a game's achievements in
 * `lstClear`, and `ApplyMissionInfo` moves them into the list.
 */
#include "modes/season/missions/MissionManager.h"

#include "modes/season/tables/SeasonMissionTables.h"

namespace Season {

int MissionInfo::uID() const { return data->uID; }
int MissionInfo::group() const { return data->group; }
int MissionClear::uID() const { return data->uID; }
int MissionClear::group() const { return data->group; }

bool MissionManager::AddMissionClear(int uID, Ptr<PlayerBase> player) {
  const SeasonMissionData* row = SeasonMissionTBL::GetData(uID);
  if (row) lstClear.push_back({SeasonMissionTBL::Keep(row), std::move(player)});
  return row;
}

bool MissionManager::BuildMissionInfo() {
  // Also drops waiting achievements and resets `isBuilt`, so the flag must be set after it.
  Clear();
  isBuilt = true;
  for (const auto& row : SeasonMissionTBL::GetDataList()) lstInfo.push_back({SeasonMissionTBL::Keep(&row), {}});
  // Rows that agree in all four keys keep the table's order.
  std::ranges::stable_sort(lstInfo, {}, [](const MissionInfo& info) {
    return std::tuple(info.data->group, info.data->target, info.data->record, info.data->order);
  });
  return !lstInfo.empty();
}

bool MissionManager::ApplyMissionInfo() {
  if (!isBuilt || lstClear.empty()) return false;
  // Empties `lstClear` as it is read, so a second call returns false instead of adding the players
  // twice. Entries without a player or a listed mission are dropped.
  for (const MissionClear& clear : std::exchange(lstClear, {})) {
    auto* info = FindIf(lstInfo, [&](const MissionInfo& each) { return each.uID() == clear.uID(); });
    if (info && clear.player) info->players.push_back(clear.player);
  }
  return true;
}

const MissionInfo* MissionManager::GetMissionInfo(int uID) const {
  return FindIf(lstInfo, [&](const MissionInfo& info) { return info.uID() == uID; });
}

}  // namespace Season
