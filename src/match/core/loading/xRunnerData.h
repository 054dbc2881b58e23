#pragma once

#include "match/core/MatchTypes.h"

namespace Match {

/// A runner on base, and the pitcher who answers for him; all zero for an empty base.
struct xRunnerData {
  MatchId runner, pitcher;
};

}  // namespace Match
