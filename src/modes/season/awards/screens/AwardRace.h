#pragma once

#include "modes/season/awards/AwardTypes.h"
#include "modes/season/awards/PlayerPoint.h"

namespace Season {

/// Who competes for an award that is not of one position.
GroupKey RaceGroupOf(PlayerAwardType type);
/// The first three of the user's league.
PlayerPoints RaceLeaders(PlayerAwardType type);

}  // namespace Season
