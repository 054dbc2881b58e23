#pragma once

namespace Season {
struct MissionInfo;
}

namespace Season::Utility {

// The texts of a game's mission; empty for an unknown mission or level.
std::string GetGameMissionDesc(int missionID, int level, int goals, int streakRecord);
std::string GetGameMissionReward(int missionID, int level);
/// The highest number of missions fulfilled in a row that this level rewards.
int GetComboMissionMaxCount(int level);

/// The lowest id among the group's season missions, or 0.
int GetFirstSeasonMissionByGroup(int group);
const MissionInfo* GetSeasonMissionInfoByID(int missionID);

}  // namespace Season::Utility
