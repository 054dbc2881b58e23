#pragma once

/// The mouse's position, even while no button is held, and its right button. The widgets don't use them.
namespace Mouse {

/// In the screen's units.
inline Vec2 position{0};
inline bool isRightHeld = false;

}  // namespace Mouse
