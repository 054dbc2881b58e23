#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// A batter's or a pitcher's counters by their `Type`; a batter's last three are unused.
using Counters = std::array<int, 18>;

void Add(Counters& sum, const Counters& more);

/// The statistics of some players, keyed by their ids.
struct Lines {
  using Players = std::map<int, Counters>;

  static Counters Sum(const Players& players);
  void Add(const Lines& more);
  /// The count of a `PlayerRecord` for one player, or for all with id 0.
  int CountOf(int record, int id = 0) const;

  Players batting, pitching;
  KEPT(batting, pitching)
};

}  // namespace StandIn
