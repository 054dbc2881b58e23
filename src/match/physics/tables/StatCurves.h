#pragma once

// A tuning value follows a stat in a straight line from its worst to its best; the stat's entry in a curve is added
// to bend that line. The fraction of a stat is dropped; one below the limits reads the first entry, one above them 0.

#define CURVE(Name)                   \
  struct Name {                       \
    static float GetData(float stat); \
  };
#define LEVEL_CURVE CURVE
#include "match/physics/tables/StatCurves.inc"
#undef CURVE
#undef LEVEL_CURVE
