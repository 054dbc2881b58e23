#pragma once

/// Tells when the view is cut: what the game puts elsewhere in that moment is not shown on its way there.
namespace CameraCut {

/// Whether the main camera has just jumped to another view. Ask this once a frame.
bool HasJustBeen();

}  // namespace CameraCut
