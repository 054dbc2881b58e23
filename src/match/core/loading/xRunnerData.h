#pragma once

#include "league/MatchTypes.h"

namespace Match {

/// A runner on base, and the pitcher who is charged with his run; both ids are 0 for an empty base.
struct xRunnerData {
  MatchId runner, pitcher;
};

}  // namespace Match
