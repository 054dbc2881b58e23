#pragma once

#include "match/actors/AnimatorNames.h"

/// Where the catcher takes a pitch.
struct CatchArea {
  /// One of the nine in and around the strike zone.
  E_CATCHER_CATCH_AREA nMotion;
  /// The same, or for a wild pitch the area beyond it.
  E_CATCHER_CATCH_AREA nMotionEx;
};

/// For a pitch that crosses the plate there.
CatchArea GetCatcherCatchMotion(Vec2 pos, const Rect& strikeZone);
