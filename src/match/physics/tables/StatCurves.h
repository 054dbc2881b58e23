#pragma once

// Curves that bend how a tuning value depends on a stat. Without a curve, the value goes in a straight line from its
// worst to its best; the curve's entry for the stat is added to that. Stats are rounded down. A stat below the limits
// has the first entry, one above them has 0.

#define CURVE(Name)                   \
  struct Name {                       \
    static float GetData(float stat); \
  };
#define LEVEL_CURVE CURVE
#include "match/physics/tables/StatCurves.inc"
#undef CURVE
#undef LEVEL_CURVE
