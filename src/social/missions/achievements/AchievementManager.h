#pragma once

struct MissionAchievementData;

GAME_ENUM(AchievementState, int, Reward, Progress, Complete)

struct AchievementData {
  int UID = 0;
  Ptr<const MissionAchievementData> missionAchieveData;
  int nProgress = 0;
  /// How many levels have been rewarded.
  int nClearLevel = 0;
  AchievementState state = AchievementState::Progress;
};

/// The user's progress in the achievements.
// Partial: only what the login, the main menu and the card screens need.
class AchievementManager : public Singleton<AchievementManager> {
 public:
  void InitAchievementList();

  Map<int, AchievementData> m_achieveList;
  /// The levels of all achievements together.
  int TotalCount = 0;
};
