#pragma once

#include "ui/boxes/NotOpenYet.h"

namespace Season {

class PlayerRecRankingEx;

/// Picks the entrants of the home run derby.
// Partial: only what the season's manager calls.
class HomerunRankers {
 public:
  explicit HomerunRankers(int maxCount) : maxCount(maxCount) {}

  bool Apply(const PlayerRecRankingEx&, int /*userTeamID*/, int /*userTeamLeague*/) {
    SkipNotOpenYet();
    return false;
  }

  int maxCount;
};

}  // namespace Season
