#pragma once

#include "match/core/DataManager.h"

namespace LeagueGame {

/// Sets up a nine-inning game between two computer teams. Game numbers count from 0: every team visits every other in
/// turn, and the starters rotate.
Ptr<Match::DataManager> Scheduled(int number, bool isWithDH = true);

}  // namespace LeagueGame
