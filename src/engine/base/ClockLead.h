#pragma once

#include "engine/base/Date.h"

/// Sets the clock that tells the date ahead by this much; it goes on from there. Deadlines keep their own clock. Lets a
/// developer see another day.
void LeadClock(TimeSpan span);
