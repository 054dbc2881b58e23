#pragma once

/// Detects cuts to another view. What the game moves at a cut is shown at its new place at once, not on its way there.
namespace CameraCut {

/// Whether the main camera has just jumped to another view. Ask this once a frame.
bool HasJustBeen();

}  // namespace CameraCut
