#pragma once

/// The record mission that the user is at in one versus mode.
struct CurrRecordMission {
  bool isAllClear() const { return btIsAllClear == 1 && btMissionType == 0; }

  /// 0 for none.
  uint8_t btMissionType = 0;
  int nRecordScore = 0, nRecordTargetScore = 0, nRewardItem = 0;
  uint8_t btIsAllClear = 0;
};

namespace Versus {

/// One step of a record mission.
struct RecordMissionRewardInfo {
  uint8_t btMissionType = 0;
  int nRecordTarget = 0, nRewardItem = 0, nRewardCount = 0;
};

/// The record missions of one versus mode.
// Partial: only what the result screens need.
struct RecordMission {
  /// After a match only those of the current mission, in rising order.
  std::vector<RecordMissionRewardInfo> recordMissionRewardInfo;
};

}  // namespace Versus
