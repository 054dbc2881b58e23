#pragma once

#include "match/core/DataManager.h"

namespace LeagueGame {

/// Sets up game `number` of a schedule, counted from 0: nine innings between two computer teams. Every team visits
/// every other in turn, and the starters rotate.
Ptr<Match::DataManager> Scheduled(int number, bool isWithDH = true);

}  // namespace LeagueGame
