#pragma once

struct MissionAchievementData;

GAME_ENUM(AchievementState, int, Reward, Progress, Complete)
/// The columns of the achievement screen, from left to right. The entry that is selected in one column decides what the
/// next column lists.
GAME_ENUM(ELEMENT_ACHIEVEMENT_TYPE, int, Large, Middle, Small, Max)

struct AchievementData {
  int UID = 0;
  Ptr<const MissionAchievementData> missionAchieveData;
  int nProgress = 0;
  /// The number of levels that were rewarded, and so the index of the next one.
  int nClearLevel = 0;
  AchievementState state = AchievementState::Progress;
};

/// The user's progress in the achievements, as the server has last sent it.
class AchievementManager : public Singleton<AchievementManager> {
 public:
  using Entry = Ptr<AchievementData>;

  static AchievementState CheckComplete(const AchievementData& data);

  void InitAchievementList();
  /// An unknown id is ignored.
  void ApplyAchievementData(int nUID, int nProgress, int nLevel);
  void CheckCompleteCount();
  Entry GetAchievementData(int nUID) const { return m_achieveList.Get(nUID); }

  /// Returns the entries that this column lists while `parent` is selected in the column before. Each stands for a
  /// group of achievements, and is the first of them.
  std::vector<Entry> GetAchievementDataByGroup(ELEMENT_ACHIEVEMENT_TYPE groupType, const AchievementData& parent) const;
  // In the column `type`, `data` stands for a group of achievements. These tell whether a reward can be claimed in that
  // group, and whether all of it is complete.
  bool CheckStateReward(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
  bool CheckStateAllComplete(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
  /// Counts the levels in the group for which `data` stands in its column: those that were rewarded, and all.
  std::pair<int, int> CountLevels(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;

  /// Sorted as in the table.
  Map<int, Entry> m_achieveList;
  /// The levels of all achievements together, and those that were rewarded.
  int TotalCount = 0, CompelteCount = 0;
  /// The number of achievements whose reward can be claimed.
  int RewardableCount = 0;

 private:
  /// Returns the achievements of the group for which `data` stands in this column.
  std::vector<Entry> Below(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
};
