#pragma once

#include "economy/items/ItemUnit.h"
#include "standin/keeping/Kept.h"

struct MissionAchievementData;
struct MissionDailyTBLData;

namespace StandIn {

class Session;
class User;

/// The rewards that a user has had for one day's missions.
struct DailyMissions {
  /// For receiving so many of a day's rewards.
  static constexpr int kBonusGoal = 6;
  static constexpr ItemUnit kBonus{204, 1};

  int dayNo = 0;
  std::set<int> rewarded;
  bool hasBonus = false;
  KEPT(dayNo, rewarded, hasBonus)
};

/// How many levels of each achievement were rewarded, by its id.
struct Achievements {
  std::map<int, int> levels;
  KEPT(levels)
};

/// Those of today. With the first look of a day the rewards that were earned on another, and not claimed, go by mail.
DailyMissions& TodaysMissions(User& user);

int CountOf(User& user, const MissionDailyTBLData& mission);
bool IsClaimable(User& user, const MissionDailyTBLData& mission);
int CountOf(const User& user, const MissionAchievementData& achievement);
/// The levels that his count has reached, rewarded or not.
int LevelOf(const User& user, const MissionAchievementData& achievement);

/// By `NoticeType`: the rewards that wait for him.
std::map<int, int> MissionMarks(User& user);
void SendMissionMarks(Session& session);

}  // namespace StandIn
