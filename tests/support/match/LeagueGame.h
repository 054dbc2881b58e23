#pragma once

#include "match/core/DataManager.h"

namespace LeagueGame {

/// The set-up of a nine-inning game between two computer clubs, from 0 on: every club visits every other in turn, and
/// the starters rotate.
Ptr<Match::DataManager> Scheduled(int number, bool isWithDH = true);

}  // namespace LeagueGame
