#pragma once

#include "standin/keeping/Kept.h"
#include "user/items/ItemUnit.h"

struct MissionAchievementData;
struct MissionDailyTBLData;

namespace StandIn {

class Session;
class User;

/// The rewards of one day's missions that the user has received.
struct DailyMissions {
  /// The user gets a bonus for receiving this many rewards in a day.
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

/// The user's missions of today. The first call of a new day mails the rewards that the user had earned before it and
/// not claimed.
DailyMissions& TodaysMissions(User& user);

int CountOf(User& user, const MissionDailyTBLData& mission);
bool IsClaimable(User& user, const MissionDailyTBLData& mission);
int CountOf(const User& user, const MissionAchievementData& achievement);
/// How many levels the user has reached, rewarded or not.
int LevelOf(const User& user, const MissionAchievementData& achievement);

/// The numbers on the marks of the menu's buttons, by `NoticeType`: how many rewards wait for the user there.
std::map<int, int> MissionMarks(User& user);
void SendMissionMarks(Session& session);

}  // namespace StandIn
