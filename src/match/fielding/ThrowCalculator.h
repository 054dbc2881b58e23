#pragma once

#include "match/fielding/DefenseTypes.h"

class DefenseAI;

/// What kind of throw a fielder makes. `fThrowDelay` is when it starts, on the fielding clock.
namespace Match::ThrowCalculator {

E_DEF_THROW_TYPE_NEW Decide_Throw_Motion_New(const DefenseAI& throwAI, DEFENSE_ACTION_BASE TargetBase, Vec3 vBasePos,
                                             float fThrowDelay);
/// Whether an unhurried lob to first still beats the batter.
bool Calc_SlowEasyThrow(const DefenseAI& throwAI, DEFENSE_ACTION_BASE TargetBase, float fThrowDelay);
/// Whether a runner is still on his way to that base.
bool Calc_TightThrow(const DefenseAI& throwAI, DEFENSE_ACTION_BASE TargetBase);

}  // namespace Match::ThrowCalculator
