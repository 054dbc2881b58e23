#pragma once

#include "league/MatchTypes.h"

/// On which base a runner or the batter stands, or to which one he runs or returns.
GAME_ENUM(E_RUN_STATE, int, None, RunTo1B, RunTo2B, RunTo3B, RunToH, Return1B, Return2B, Return3B, OnBase1B, OnBase2B,
          OnBase3B, OnBatterBox, OnBaseH, TOTAL)

// The diamond. A base number counts 0 for home, 1 to 3 for the bases and 4 for home again; an unknown base lies at the
// origin.
namespace Match::Utility {

/// The rubber, on top of the mound.
inline constexpr Vec3 kMound{0, 0.23f, 18.44f};

Vec3 GetBasePos(int nBase);
Vec3 GetBasePos(BaseType base);
/// A point beside the base, where a fielder waits who does not cover it yet.
Vec3 GetNearBasePos(int nBase);
/// The state of a runner who goes on to the next base or, with `bReturn`, turns round on his way.
E_RUN_STATE GetNextRunState(E_RUN_STATE state, bool bReturn);

}  // namespace Match::Utility
