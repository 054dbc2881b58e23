#pragma once

#include "league/VersusTypes.h"
#include "match/core/GameModeInfo.h"

class VersusManager;

/// The captions of a versus match: its kind, and both users' rank points.
class VersusModeInfo : public Match::GameModeInfo {
 public:
  /// Both teams have to be set up.
  static Ptr<VersusModeInfo> MakeModeInfo(VersusManager& versusMgr);

  Match::GameMode GetGameMode() const override { return Match::GameMode::Versus; }
  std::string GetModeString() const override;
  std::string GetValueString(bool isAway) const override;
  std::optional<GradeEmblem> GetGradeEmblem(bool isAway) const override;

  Versus::eModeType modeType = Versus::eModeType::Max;
};
