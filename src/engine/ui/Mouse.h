#pragma once

/// What a mouse has beyond a finger. The widgets know nothing of it.
namespace Mouse {

/// In the screen's units.
inline Vec2 position{0};
inline bool isRightHeld = false;

}  // namespace Mouse
