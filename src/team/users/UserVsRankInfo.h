#pragma once

#include "team/users/VsModeRankInfo.h"

/// A user's standing in each versus mode.
class UserVsRankInfo {
 public:
  UserVsRankInfo(int userIndex, std::string userName) : userIndex(userIndex), userName(std::move(userName)) {}

  int vsModeCount() const { return Count(vsModeList); }
  /// Adds a standing; with `isOverwrite` it replaces the one of the same mode. False if nothing was added.
  bool AddModeRankInfo(VsModeRankInfo info, bool isOverwrite);
  const VsModeRankInfo* GetModeRankInfo(Versus::eModeType mode) const;
  bool RemoveModeRankInfo(Versus::eModeType mode);

  int userIndex;
  std::string userName;
  std::vector<VsModeRankInfo> vsModeList;
};
