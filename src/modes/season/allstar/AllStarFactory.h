#pragma once

#include "ui/boxes/NotOpenYet.h"

namespace Match {
class DataManager;
}

namespace Season {

/// Picks the two sides of the all-star game.
// Partial: only what the season's manager calls.
class AllStarFactory {
 public:
  bool Apply(Match::DataManager&) {
    SkipNotOpenYet();
    return false;
  }
  bool isValidUserPlayers() const { return false; }
};

}  // namespace Season
