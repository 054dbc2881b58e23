#pragma once

#include "standin/User.h"

namespace StandIn {

/// Where a user stands in each way to play.
// Partial: only what the lobby tells; each mode is to keep its own record.
struct Standings {
  int challengesLeft = 5, challengeRewards = 0;
  KEPT(challengesLeft, challengeRewards)
};

}  // namespace StandIn
