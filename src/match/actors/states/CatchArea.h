#pragma once

#include "match/actors/AnimatorNames.h"

/// Where the catcher takes a pitch.
struct CatchArea {
  /// One of the nine in and around the strike zone.
  E_CATCHER_CATCH_AREA nMotion;
  /// The same area, or for a wild pitch one beyond the nine.
  E_CATCHER_CATCH_AREA nMotionEx;
};

/// Finds the areas for a pitch that crosses the plate at `pos`.
CatchArea GetCatcherCatchMotion(Vec2 pos, const Rect& strikeZone);
