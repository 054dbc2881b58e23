#pragma once

#include "league/MatchTypes.h"

namespace Match {

/// While the user holds the pitch button, a needle sweeps once over a gauge, and the zone in which it stops grades the
/// pitch. From the start it crosses the normal, the best, the power and the fail zone.
struct GaugeZones {
  /// Tiredness and pressure widen the fail zone; control widens the good ones.
  static GaugeZones Of(const class Player& pitcher, bool isTense);

  /// The share of the gauge from the start of this grade's zone to the end of the gauge. For the normal zone, which
  /// takes what the others leave free, it is 0.
  float Fill(PitchRelease grade) const;
  PitchRelease Judge(float needle) const;
  /// How far through its zone the needle is; 0 in the normal one, and in one without width.
  float Rate(float needle) const;

  float best = 0, power = 0, fail = 0;
};

}  // namespace Match
