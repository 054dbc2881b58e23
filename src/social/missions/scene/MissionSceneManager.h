#pragma once

#include "social/missions/scene/MissionSubScene.h"

/// The sub-scenes of the mission scene, and the way back through them.
class MissionSceneManager : public SubScenes<MissionSubScene> {
 public:
  void Initialize(MissionScene& scene);
};
