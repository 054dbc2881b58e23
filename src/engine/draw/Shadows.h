#pragma once

namespace Shadows {

/// True if every mesh of a figure casts its own shadow. Otherwise one coarse mesh does so for the whole figure, which
/// costs much less.
inline bool areRealTime = false;

}  // namespace Shadows
