#pragma once

#include "engine/base/Date.h"

// Messages give times in whole seconds from now.
namespace StandIn {

/// Rounded up, and never negative.
inline int SecondsUntil(DateTime time) {
  return std::max(0, TruncToInt(std::ceil((time - DateTime::UtcNow()).totalSeconds())));
}
inline int SecondsSince(DateTime time) { return TruncToInt((DateTime::UtcNow() - time).totalSeconds()); }

}  // namespace StandIn
