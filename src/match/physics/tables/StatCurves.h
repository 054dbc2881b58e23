#pragma once

// Corrections of tuning values. A tuning value changes evenly with a player's stat; `GetData` returns what is added to
// it at this stat. Fractions of the stat are ignored. Below the lowest stat of a curve its first entry counts; above
// the highest, nothing is added.

#define CURVE(Name)                   \
  struct Name {                       \
    static float GetData(float stat); \
  };
#define LEVEL_CURVE CURVE
#include "match/physics/tables/StatCurves.inc"
#undef CURVE
#undef LEVEL_CURVE
