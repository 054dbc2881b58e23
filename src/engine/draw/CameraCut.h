#pragma once

/// Detects cuts to another view. At a cut, figures and things appear at their new places at once, and don't glide
/// there.
namespace CameraCut {

/// Whether the main camera has just jumped to another view. Ask this once a frame.
bool HasJustBeen();

}  // namespace CameraCut
