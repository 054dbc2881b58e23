#pragma once

#include "standin/User.h"

namespace StandIn {

/// How strong a user's rosters are, as the client has reported it: only the client adds up what badges, staff and
/// equipment do.
struct TeamPowers {
  struct Power {
    int sum() const { return pitchers + batters; }

    int pitchers = 0, batters = 0;
    KEPT(pitchers, batters)
  };

  std::array<Power, 2> rosters;
  KEPT(rosters)
};

}  // namespace StandIn
