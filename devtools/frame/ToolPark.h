#pragma once

#include "match/camera/CameraSetter.h"
#include "match/stadium/StadiumManager.h"

/// The scene of a match without players: a stadium, and the camera, which can take any view of a match.
class ToolPark {
 public:
  ToolPark();

  /// Loads a stadium at the current quality, by day; for an unknown id, the first one in the table.
  void Load(int stadiumID);
  /// Sets the light: 0 is day, 1 is sunset, and 2 is night.
  void SetTimeOfDay(float time);
  void ActiveCamera(CameraType type) { cameras.ApplyCamera(*gameCamera, type, false); }

  Ref<Object> world;
  Ref<SceneCamera> gameCamera;
  Match::CameraSetter cameras;
  StadiumManager stadiumMgr;
};
