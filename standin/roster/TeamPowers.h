#pragma once

#include "standin/User.h"

namespace StandIn {

/// How strong a user's rosters are, as his client has told: only it adds up what badges, staff and equipment do.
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
