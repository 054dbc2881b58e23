#pragma once

#include "social/missions/scene/MissionSubScene.h"

/// Today's missions as a place of the mission scene.
// Partial: only its place.
class DailyMission : public MissionSubScene {
 public:
  DailyMission(MissionScene& scene, bool isRoot, bool isBack) : MissionSubScene(scene, Type::Mission, isRoot, isBack) {}

  void Enter() override;
};
