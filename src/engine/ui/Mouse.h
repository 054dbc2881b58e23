#pragma once

/// For the developers' tools: where the mouse is, even while no button is held, and its right button. The widgets use
/// `Input` instead.
namespace Mouse {

/// In the screen's units.
inline Vec2 position{0};
inline bool isRightHeld = false;

}  // namespace Mouse
