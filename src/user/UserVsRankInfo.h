#pragma once

#include "modes/versus/VsModeRankInfo.h"

class VersusManager;

/// A user's standing in each versus mode.
class UserVsRankInfo {
 public:
  UserVsRankInfo(int userIndex, std::string userName) : userIndex(userIndex), userName(std::move(userName)) {}
  /// The signed-in user's standing, with user index 0.
  static Ptr<UserVsRankInfo> GetMyVsRankInfo(const std::string& name, VersusManager& vsMgr);

  int vsModeCount() const { return Count(vsModeList); }
  /// Appends; false when the mode has an entry that may not be overwritten.
  bool AddModeRankInfo(VsModeRankInfo info, bool isOverwrite);
  const VsModeRankInfo* GetModeRankInfo(Versus::eModeType mode) const;
  bool RemoveModeRankInfo(Versus::eModeType mode);

  int userIndex;
  std::string userName;
  std::vector<VsModeRankInfo> vsModeList;
};
