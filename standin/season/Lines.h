#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// One player's statistics, indexed by `BatterRecord::Type` or `PitcherRecord::Type`; a batter's last three are unused.
using Counters = std::array<int, 18>;

void Add(Counters& sum, const Counters& more);

/// The statistics of some players, keyed by their ids.
struct Lines {
  using Players = std::map<int, Counters>;

  static Counters Sum(const Players& players);
  void Add(const Lines& more);
  /// The player's count of that `PlayerRecord`; with id 0, the count of all players together.
  int CountOf(int record, int id = 0) const;

  Players batting, pitching;
  KEPT(batting, pitching)
};

}  // namespace StandIn
