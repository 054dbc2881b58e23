#pragma once

/// The user's current record mission in one versus mode. Such a mission counts, for instance, the hits in ranked
/// matches, and each target reached earns a reward.
struct CurrRecordMission {
  bool isAllClear() const { return btIsAllClear == 1 && btMissionType == 0; }

  /// 0 for none.
  uint8_t btMissionType = 0;
  int nRecordScore = 0, nRecordTargetScore = 0, nRewardItem = 0;
  uint8_t btIsAllClear = 0;
};

namespace Versus {

/// How far the user has come in one record mission.
struct RecordMissionInfo {
  static constexpr uint8_t kRemaining = 0, kCleared = 2;

  uint8_t btMissionType = 0;
  int nRecordValue = 0;
  uint8_t btClearStep = 0, btMissionState = kRemaining;
};

/// One step of a record mission: a target and its reward.
struct RecordMissionRewardInfo {
  uint8_t btMissionType = 0, btMissionclass = 0;
  int nRecordTarget = 0, nRewardItem = 0, nRewardCount = 0;
};

/// The record missions of one versus mode.
struct RecordMission {
  void Cleanup() { *this = {}; }
  void SetCurrInfo(uint8_t currMission, uint8_t count) {
    btCurrentMission = currMission;
    btChangeCount = count;
  }
  void AddRecordMission(const RecordMissionInfo& info);
  void AddRecordMissionReward(const RecordMissionRewardInfo& info) { recordMissionRewardInfo.push_back(info); }
  void ClearRecordMission() { recordMissionInfo.clear(); }

  /// Null when there is none.
  const RecordMissionInfo* GetRecordMissionInfo(int type) const;
  /// The mission's highest step, or null.
  const RecordMissionRewardInfo* GetRecordMissionRewardInfo(int type) const;
  int GetRecordScore(int type) const;
  int GetRemainMissionCount() const;
  bool IsClear(int type) const;
  /// The number of the mission's steps. Pass `isMatch` after a match: the list then has only the current mission's
  /// steps, and they have no type.
  int GetRewardItemCount(int type, bool isMatch) const;

  uint8_t btCurrentMission = 0, btChangeCount = 0;
  /// Sorted by type.
  std::vector<RecordMissionInfo> recordMissionInfo;
  /// Sorted by type and target. After a match, only the current mission's steps.
  std::vector<RecordMissionRewardInfo> recordMissionRewardInfo;
};

}  // namespace Versus
