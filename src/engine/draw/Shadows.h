#pragma once

namespace Shadows {

/// Every mesh of a figure casts its own shadow; otherwise a coarse stand-in does so for all, which costs much less.
inline bool areRealTime = false;

}  // namespace Shadows
