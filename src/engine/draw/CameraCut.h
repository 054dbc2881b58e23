#pragma once

/// What the game puts elsewhere in the moment of a cut needs no way there.
namespace CameraCut {

/// Whether the main camera has just shown something else at once. To be asked once a frame.
bool HasJustBeen();

}  // namespace CameraCut
