#pragma once

#include "ui/boxes/NotOpenYet.h"

namespace Match {
class HRDerby;
}

namespace Season {

class HomerunRankers;

/// The running home run derby.
// Partial: only what the season's manager calls.
class HRDerbyManager {
 public:
  bool ApplyRounds() {
    SkipNotOpenYet();
    return false;
  }
  bool ApplyRankers(const HomerunRankers&, int /*userTeamID*/) { return false; }

  Ptr<Match::HRDerby> hrDerby;
};

}  // namespace Season
