#pragma once

#include "engine/base/Date.h"

/// Puts the clock that gives the date forward by `span`; it runs on from there, and deadlines do not notice. Lets a
/// developer see another day.
void LeadClock(TimeSpan span);
