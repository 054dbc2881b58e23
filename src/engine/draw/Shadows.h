#pragma once

namespace Shadows {

/// True if every mesh of a figure casts its own shadow. Otherwise a coarse stand-in casts one for all, which costs much
/// less.
inline bool areRealTime = false;

}  // namespace Shadows
