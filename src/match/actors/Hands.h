/*
 * Answers how a player bats and throws; the flag given to `IsLeftHand` is true for throwing, false
 * for batting.
 */
#pragma once

#include "match/core/Utility.h"

namespace Match::Utility {

constexpr bool BatsLeft(PlayerHand hand) { return IsLeftHand(false, hand); }
constexpr bool ThrowsLeft(PlayerHand hand) { return IsLeftHand(true, hand); }
constexpr bool IsSwitchHitter(PlayerHand hand) { return hand == PlayerHand::RTBH || hand == PlayerHand::LTBH; }

}  // namespace Match::Utility
