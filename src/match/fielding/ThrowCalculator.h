#pragma once

#include "match/fielding/DefenseTypes.h"

class DefenseAI;

/// Chooses the motion of a fielder's throw. `fThrowDelay` is when the throw starts, in seconds since the play began.
namespace Match::ThrowCalculator {

E_DEF_THROW_TYPE_NEW Decide_Throw_Motion_New(const DefenseAI& throwAI, DEFENSE_ACTION_BASE TargetBase, Vec3 vBasePos,
                                             float fThrowDelay);
/// True if even a slow, easy throw to first beats the batter.
bool Calc_SlowEasyThrow(const DefenseAI& throwAI, DEFENSE_ACTION_BASE TargetBase, float fThrowDelay);
/// True if a runner is still on his way to this base.
bool Calc_TightThrow(const DefenseAI& throwAI, DEFENSE_ACTION_BASE TargetBase);

}  // namespace Match::ThrowCalculator
