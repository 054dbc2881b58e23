#pragma once

#include "engine/base/Date.h"

/// Sets the clock that tells the date so much further ahead, where it runs on; deadlines do not notice. For a bench
/// that shows another day.
void LeadClock(TimeSpan span);
