#pragma once

struct MissionAchievementData;

GAME_ENUM(AchievementState, int, Reward, Progress, Complete)
/// The columns of the achievement screen: each entry of one opens those of the next.
GAME_ENUM(ELEMENT_ACHIEVEMENT_TYPE, int, Large, Middle, Small, Max)

struct AchievementData {
  int UID = 0;
  Ptr<const MissionAchievementData> missionAchieveData;
  int nProgress = 0;
  /// How many levels have been rewarded; so also the index of the next.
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

  /// The entries of a column beside those that lead to `parent`: the first achievement of each group stands for it.
  std::vector<Entry> GetAchievementDataByGroup(ELEMENT_ACHIEVEMENT_TYPE groupType, const AchievementData& parent) const;
  // About all that an entry of a column holds.
  bool CheckStateReward(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
  bool CheckStateAllComplete(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
  /// The levels that were rewarded, of how many.
  std::pair<int, int> CountLevels(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;

  /// In the order of the table.
  Map<int, Entry> m_achieveList;
  /// The levels of all achievements together, and those that were rewarded.
  int TotalCount = 0, CompelteCount = 0;
  /// The achievements with a reward waiting.
  int RewardableCount = 0;

 private:
  /// Those with the same groups up to that column.
  std::vector<Entry> Below(ELEMENT_ACHIEVEMENT_TYPE type, const AchievementData& data) const;
};
