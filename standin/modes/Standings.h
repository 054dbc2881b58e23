#pragma once

#include "engine/base/Date.h"
#include "modes/season/SeasonSeries.h"
#include "standin/User.h"

namespace StandIn {

/// Where a user stands in each way to play.
// Partial: only what the lobby tells; each mode is to keep its own record, and the season to lift its wait for items.
struct Standings {
  struct Season {
    uint8_t series = ToInt(SeasonSeries::SeasonEnd), level = 0, round = 0, wins = 0, losses = 0, draws = 0;
    /// When the next one may be started.
    DateTime opensAt;
    KEPT(series, level, round, wins, losses, draws, opensAt)
  };

  Season season;
  int activePoints = 0, challengesLeft = 5, challengeRewards = 0;
  KEPT(season, activePoints, challengesLeft, challengeRewards)
};

}  // namespace StandIn
