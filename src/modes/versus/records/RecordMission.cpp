#include "modes/versus/records/RecordMission.h"

namespace Versus {
namespace {

template <class Entry>
const Entry* LastOfType(const std::vector<Entry>& entries, int type) {
  auto found = std::ranges::find(entries.rbegin(), entries.rend(), type, &Entry::btMissionType);
  return found == entries.rend() ? nullptr : &*found;
}

}  // namespace

void RecordMission::AddRecordMission(const RecordMissionInfo& info) {
  recordMissionInfo.push_back(info);
  std::ranges::stable_sort(recordMissionInfo, {}, &RecordMissionInfo::btMissionType);
}

const RecordMissionInfo* RecordMission::GetRecordMissionInfo(int type) const {
  return LastOfType(recordMissionInfo, type);
}

const RecordMissionRewardInfo* RecordMission::GetRecordMissionRewardInfo(int type) const {
  return LastOfType(recordMissionRewardInfo, type);
}

int RecordMission::GetRecordScore(int type) const {
  const RecordMissionInfo* mission = GetRecordMissionInfo(type);
  return mission ? mission->nRecordValue : 0;
}

int RecordMission::GetRemainMissionCount() const {
  return std::ranges::count(recordMissionInfo, RecordMissionInfo::kRemaining, &RecordMissionInfo::btMissionState);
}

bool RecordMission::IsClear(int type) const {
  const RecordMissionInfo* mission = GetRecordMissionInfo(type);
  return mission && mission->btMissionState == RecordMissionInfo::kCleared;
}

int RecordMission::GetRewardItemCount(int type, bool isMatch) const {
  if (isMatch) return Count(recordMissionRewardInfo);
  return std::ranges::count(recordMissionRewardInfo, type, &RecordMissionRewardInfo::btMissionType);
}

}  // namespace Versus
