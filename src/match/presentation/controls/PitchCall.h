#pragma once

#include "match/core/MatchTypes.h"

// What the screens say of a pitch.
namespace Match {

/// True if the pitch was called and the batter stays at the plate.
constexpr bool IsBallOrStrike(HitResult call) { return call == HitResult::Ball || call == HitResult::Strike; }
/// The name that the play screens use for a pitch: in English, except in the one edition that has names of its own.
std::string PitchName(int pitchID);
/// "148 km/h", or in miles an hour where the edition counts in those.
std::string PitchSpeedText(int kmPerHour);

}  // namespace Match
