#pragma once

#include "cards/PlayerEnums.h"
#include "league/MatchTypes.h"
#include "league/PlayType.h"

namespace Match {

/// The pitcher's role and how he has released the ball.
struct PitchEffort {
  PlayerPosition role;
  PitchRelease release;
  float releaseRate;
  GameRule rule;
};

/// The stamina that the pitcher loses by `count` pitches; `type` says what became of the last one.
float PitchCost(const PitchEffort& effort, DecreaseStaminaType type, int count);

}  // namespace Match
