#pragma once

#include "match/core/MatchTypes.h"

// What the screens say of a pitch.
namespace Match {

/// It was called, and the batter stays in the box.
constexpr bool IsBallOrStrike(HitResult call) { return call == HitResult::Ball || call == HitResult::Strike; }
/// As the play screens call a pitch: in English, but for the one edition that has names of its own.
std::string PitchName(int pitchID);
/// "148 km/h", or in miles an hour where the edition counts in those.
std::string PitchSpeedText(int kmPerHour);

}  // namespace Match
