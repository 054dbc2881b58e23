#pragma once

#include "match/modules/results/MyPlayerPlayPointManager.h"
#include "modes/versus/VersusInfo.h"

namespace Match {
class DataManager;
}

/// Where the user stands in the matches against other users.
// Partial: only what the login, the main menu and the card screens need.
class VersusManager : public Singleton<VersusManager> {
 public:
  void Initialize();
  void Destroy();
  /// Reads each mode's roster choice; after the rosters have arrived.
  void RegLoad();

  void OnStatus(Versus::eStatus next) { status = next; }
  void SetModeType(Versus::eModeType type) { curModeType = type; }
  /// Null for no mode.
  VersusInfo* GetVersusInfo(Versus::eModeType type) {
    return HasIndex(vsModeInfo, type) ? &At(vsModeInfo, type) : nullptr;
  }
  VersusInfo* vsCurrent() { return GetVersusInfo(curModeType); }
  VersusInfo& vsAction() { return At(vsModeInfo, Versus::eModeType::Action); }
  VersusInfo& vsFriendly() { return At(vsModeInfo, Versus::eModeType::Friendly); }

  Versus::eStatus status = Versus::eStatus::None;
  Versus::eModeType curModeType = Versus::eModeType::Max;
  std::array<VersusInfo, ToInt(Versus::eModeType::Max)> vsModeInfo;
  VersusInvitation vsInvitation;
  Ptr<Match::DataManager> matchDataMgr;
  Match::MyPlayerPlayPointManager myPlayerPlayPointMgr;
  /// The score of the record mission that the user has seen last.
  int tempVsRecordScore = 0;
};
