#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The user's last series of training runs.
struct TrainingSeries {
  /// True if this is the series that `asked` describes, it has had `done` runs, and it is not over.
  bool GoesOnWith(const TrainingSeries& asked, int done) const;

  int cardID = 0, phase = 0, goal = 0, runs = 0;
  std::vector<int> grades = {};
  KEPT(cardID, phase, goal, runs, grades)
};

}  // namespace StandIn
