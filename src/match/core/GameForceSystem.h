#pragma once

#include "match/core/ForceData.h"

namespace Match {

/// While it is active, the script of the tutorial decides the match's pitches, hits and steals instead of chance.
class GameForceSystem {
 public:
  void Start() { isActive = true; }
  void End() { isActive = false; }
  void Reset() {
    End();
    hitForce.Reset();
    pitchForce.Reset();
    runForce.Reset();
  }

  HitForceData hitForce;
  PitchForceData pitchForce;
  RunForceData runForce;
  StatForceData statForce;
  bool isActive = false;
};

}  // namespace Match
