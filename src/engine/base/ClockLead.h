#pragma once

#include "engine/base/Date.h"

/// Puts the game's date forward by `span`, so that a developer sees another day; the clock runs on from there.
/// Deadlines do not change, because they go by `DateTime::SteadyNow`.
void LeadClock(TimeSpan span);
