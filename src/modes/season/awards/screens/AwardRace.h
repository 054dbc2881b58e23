#pragma once

#include "modes/season/awards/AwardTypes.h"
#include "modes/season/awards/PlayerPoint.h"

namespace Season {

/// The first three in the race for an award, in the user's league.
PlayerPoints RaceLeaders(PlayerAwardType type);

}  // namespace Season
