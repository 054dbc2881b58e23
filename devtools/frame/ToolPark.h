#pragma once

#include "match/physics/CameraSetter.h"
#include "match/physics/StadiumManager.h"

/// The scene of a match without the match: a stadium, and the camera with all its set-ups.
class ToolPark {
 public:
  ToolPark();

  /// At the current quality, by day; an unknown id gives the table's first stadium.
  void Load(int stadiumID);
  /// From day at 0 through sunset to night at 2.
  void SetTimeOfDay(float time);
  void ActiveCamera(CameraType type) { cameras.ApplyCamera(*gameCamera, type, false); }

  Ref<Object> world;
  Ref<SceneCamera> gameCamera;
  Match::CameraSetter cameras;
  StadiumManager stadiumMgr;
};
