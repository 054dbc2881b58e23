#pragma once

struct MissionAchievementData;

GAME_ENUM(AchievementState, int, Reward, Progress, Complete)
/// The columns of the achievement screen: each entry of one opens those of the next.
GAME_ENUM(ELEMENT_ACHIEVEMENT_TYPE, int, Large, Middle, Small, Max)

struct AchievementData {
  int UID = 0;
  Ptr<const MissionAchievementData> missionAchieveData;
  int nProgress = 0;
  /// The number of levels that were rewarded, and so the index of the next one.
  int nClearLevel = 0;
  AchievementState state = AchievementState::Progress;
};

/// The user's progress in the achievements, as the server last told it.
class AchievementManager : public Singleton<AchievementManager> {
 public:
  using Entry = Ptr<AchievementData>;

  static AchievementState CheckComplete(const AchievementData& data);

  void InitAchievementList();
  /// An unknown id is ignored.
  void ApplyAchievementData(int nUID, int nProgress, int nLevel);
  void CheckCompleteCount();
  Entry GetAchievementData(int nUID) const { return m_achieveList.Get(nUID); }

  /// Returns the column's entries whose groups in all earlier columns are those of `parent`; the first achievement of
  /// each group stands for it.
  std::vector<Entry> GetAchievementDataByGroup(ELEMENT_ACHIEVEMENT_TYPE groupType, const AchievementData& parent) const;
  // These cover all achievements for which `data` stands in its column: is a reward waiting, is everything complete?
  bool CheckStateReward(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
  bool CheckStateAllComplete(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
  /// The number of levels that were rewarded, and of all levels.
  std::pair<int, int> CountLevels(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;

  /// Sorted as in the table.
  Map<int, Entry> m_achieveList;
  /// The levels of all achievements together, and those that were rewarded.
  int TotalCount = 0, CompelteCount = 0;
  /// The number of achievements with a reward waiting.
  int RewardableCount = 0;

 private:
  /// Returns the achievements for which `data` stands in this column.
  std::vector<Entry> Below(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
};
