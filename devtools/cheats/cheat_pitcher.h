#pragma once

#include "devtools/cheats/CheatManager.h"
#include "league/MatchTypes.h"

/// Makes the computer change its pitcher in the match that this tool has started.
class cheat_pitcher : public cheatBase {
 public:
  void Describe(Fields& f) override;

  /// If the computer is in the field, replaces its pitcher by the one in that slot, unless the slot is -1. If the
  /// computer is at bat, lets it decide on a pinch hitter.
  void ChangePitcher(int nIndex);

  // These settings have no effect.
  bool pitchReleaseAccept = false;
  Match::PitchRelease pitchRelease = Match::PitchRelease::Normal;
  int pitchID = 1000000;
  float ballSpeedRate = 0.37f, pitchPosX = 0.272f, pitchPosY = 0.42f;
  Match::BaseType holdBase = Match::BaseType::Max;
  float aimPow = 0.5f;

 private:
  /// The slot of the next pitcher; 5 is the first reliever.
  int reliever = 5;
};
