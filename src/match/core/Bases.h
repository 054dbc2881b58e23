#pragma once

#include "match/core/MatchTypes.h"

/// Where a batter-runner or runner stands, or is heading.
GAME_ENUM(E_RUN_STATE, int, None, RunTo1B, RunTo2B, RunTo3B, RunToH, Return1B, Return2B, Return3B, OnBase1B, OnBase2B,
          OnBase3B, OnBatterBox, OnBaseH, TOTAL)

// The diamond. A base number counts 0 for home, 1 to 3 for the bases and 4 for home again; an unknown base lies at the
// origin.
namespace Match::Utility {

Vec3 GetBasePos(int nBase);
Vec3 GetBasePos(BaseType base);
/// Where a runner pulls up near the base.
Vec3 GetNearBasePos(int nBase);
/// The base that a runner in this state runs or returns to.
Vec3 GetNextBasePos(E_RUN_STATE state);
/// His state once he has got there.
E_RUN_STATE GetNextRunState(E_RUN_STATE state, bool bReturn);

/// The heading in degrees, from centre field towards first base.
float GetBaseAngle(Vec3 vSrc, Vec3 vDst);
/// The point `fDist` from `vSrc`, turned `fAngle` degrees away from the line to `vDst`.
Vec3 GetBaseMidPosition(Vec3 vSrc, Vec3 vDst, float fAngle, float fDist);

}  // namespace Match::Utility
