#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// A training that the user has let repeat until it reaches the grade `goal`, but at most `runs` times. Only the latest
/// one is kept.
struct TrainingSeries {
  /// True if this is the series `asked`, it has run `done` times, and it has to go on.
  bool GoesOnWith(const TrainingSeries& asked, int done) const;

  int cardID = 0, phase = 0, goal = 0, runs = 0;
  std::vector<int> grades = {};
  KEPT(cardID, phase, goal, runs, grades)
};

}  // namespace StandIn
