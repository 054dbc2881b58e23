#pragma once

#include "modes/season/awards/AwardTypes.h"
#include "modes/season/awards/PlayerPoint.h"

namespace Season {

/// The first three of the user's league.
PlayerPoints RaceLeaders(PlayerAwardType type);

}  // namespace Season
