/*
 * Keeps at most one standing for each mode, as AddModeRankInfo removes the old one before it
 * appends.
 */
#include "team/users/UserVsRankInfo.h"

bool UserVsRankInfo::AddModeRankInfo(VsModeRankInfo info, bool isOverwrite) {
  if (!isOverwrite && GetModeRankInfo(info.modeType)) return false;
  RemoveModeRankInfo(info.modeType);
  vsModeList.push_back(info);
  return true;
}

// Null if the mode has no standing. The pointer leads into vsModeList, so do not keep it across
// additions or removals.
const VsModeRankInfo* UserVsRankInfo::GetModeRankInfo(Versus::eModeType mode) const {
  return FindIf(vsModeList, [mode](const VsModeRankInfo& info) { return info.modeType == mode; });
}

bool UserVsRankInfo::RemoveModeRankInfo(Versus::eModeType mode) {
  return std::erase_if(vsModeList, [mode](const VsModeRankInfo& info) { return info.modeType == mode; }) > 0;
}
