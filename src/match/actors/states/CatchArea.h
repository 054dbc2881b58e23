#pragma once

#include "match/actors/AnimatorNames.h"

/// Where the catcher catches a pitch.
struct CatchArea {
  /// The nearest of the nine areas in and around the strike zone.
  E_CATCHER_CATCH_AREA nMotion;
  /// The same as `nMotion`, except for a wild pitch: then it is one of the areas round the nine.
  E_CATCHER_CATCH_AREA nMotionEx;
};

/// Finds the areas for a pitch that crosses the plate at `pos`.
CatchArea GetCatcherCatchMotion(Vec2 pos, const Rect& strikeZone);
