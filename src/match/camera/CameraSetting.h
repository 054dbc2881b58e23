#pragma once

#include "match/camera/CameraDataTBL.h"

/// Lets the developers' tools edit a camera set-up by moving a camera.
class CameraSetting : public Component {
 public:
  bool isValid() const { return cameraValue.type != CameraType::None; }
  void Import(const CameraData& camData);
  /// The imported row, with the place and lens that the camera has now.
  CameraData Export() const;
  void Replay(bool isAnimActive);

  CameraData cameraValue;
};
