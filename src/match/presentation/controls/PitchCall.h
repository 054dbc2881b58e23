#pragma once

#include "league/MatchTypes.h"

// What the screens say of a pitch.
namespace Match {

/// True for a ball or a strike after which the batter is still up.
constexpr bool IsBallOrStrike(HitResult call) { return call == HitResult::Ball || call == HitResult::Strike; }
/// The name that the play screens use for a pitch: in English, except in the edition `RJV` of the game, which has names
/// of its own.
std::string PitchName(int pitchID);
/// "148 km/h"; in miles an hour in the edition `QSL`.
std::string PitchSpeedText(int kmPerHour);

}  // namespace Match
