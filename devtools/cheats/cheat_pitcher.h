#pragma once

#include "devtools/cheats/CheatManager.h"
#include "match/core/MatchTypes.h"

/// Makes the computer change its pitcher in the test match.
class cheat_pitcher : public cheatBase {
 public:
  void Describe(Fields& f) override;

  /// Then the computer may send up a pinch hitter; -1 asks for that alone.
  void ChangePitcher(int nIndex);

  // For experiments; the match reads none of these.
  bool pitchReleaseAccept = false;
  Match::PitchRelease pitchRelease = Match::PitchRelease::Normal;
  int pitchID = 1000000;
  float ballSpeedRate = 0.37f, pitchPosX = 0.272f, pitchPosY = 0.42f;
  Match::BaseType holdBase = Match::BaseType::Max;
  float aimPow = 0.5f;

 private:
  /// The first of the bullpen.
  int reliever = 5;
};
