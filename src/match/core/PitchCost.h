#pragma once

#include "cards/PlayerEnums.h"
#include "match/core/MatchTypes.h"
#include "match/core/PlayType.h"

namespace Match {

/// Who has thrown, and how.
struct PitchEffort {
  PlayerPosition role;
  PitchRelease release;
  float releaseRate;
  GameRule rule;
};

/// The stamina that so many pitches cost, with what came of the last one.
float PitchCost(const PitchEffort& effort, DecreaseStaminaType type, int count);

}  // namespace Match
