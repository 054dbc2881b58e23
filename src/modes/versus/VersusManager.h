#pragma once

#include "modes/versus/VersusInfo.h"

/// Where the user stands in the matches against other users.
// Partial: only what the login, the main menu and the card screens need.
class VersusManager : public Singleton<VersusManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy();
  /// Reads each mode's roster choice; after the rosters have arrived.
  void RegLoad();

  void OnStatus(Versus::eStatus next) { status = next; }
  void SetModeType(Versus::eModeType type) { curModeType = type; }
  /// Null for no mode.
  VersusInfo* GetVersusInfo(Versus::eModeType type) {
    return HasIndex(vsModeInfo, type) ? &At(vsModeInfo, type) : nullptr;
  }
  VersusInfo& vsFriendly() { return At(vsModeInfo, Versus::eModeType::Friendly); }

  Versus::eStatus status = Versus::eStatus::None;
  Versus::eModeType curModeType = Versus::eModeType::Max;
  std::array<VersusInfo, ToInt(Versus::eModeType::Max)> vsModeInfo;
  VersusInvitation vsInvitation;
};
