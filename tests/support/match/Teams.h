#pragma once

#include "cards/rosters/TeamInfo.h"

namespace TestTeams {

/// Returns a club of the league (`clubNo` is 1 to 10) with new cards in its season lineup. Loads the tables first.
Ptr<Match::TeamInfo> Club(int clubNo, Match::FieldType side, int starter = 0, bool isWithDH = true);

}  // namespace TestTeams
