#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The latest training that the user has let repeat until it reaches a certain grade (`goal`), or for `runs` times.
struct TrainingSeries {
  /// True if `asked` describes this same training, `done` is how often it has been done, and it has to be repeated.
  bool GoesOnWith(const TrainingSeries& asked, int done) const;

  int cardID = 0, phase = 0, goal = 0, runs = 0;
  std::vector<int> grades = {};
  KEPT(cardID, phase, goal, runs, grades)
};

}  // namespace StandIn
