#pragma once

// Corrections of tuning values by a player's stat. Without one, a value changes in a straight line from its worst to
// its best; the curve's entry for the stat, rounded down, is added to that. Below the lowest stat of the curve the
// first entry counts; above the highest nothing is added.

#define CURVE(Name)                   \
  struct Name {                       \
    static float GetData(float stat); \
  };
#define LEVEL_CURVE CURVE
#include "match/physics/tables/StatCurves.inc"
#undef CURVE
#undef LEVEL_CURVE
