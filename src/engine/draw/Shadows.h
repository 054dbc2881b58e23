#pragma once

namespace Shadows {

/// Otherwise a figure only has a round spot at its feet, which costs much less.
inline bool areRealTime = true;

}  // namespace Shadows
