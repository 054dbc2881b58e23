#pragma once

#include "social/missions/scene/MissionSubScene.h"

/// The achievements as a place of the mission scene.
// Partial: only its place.
class Achievement : public MissionSubScene {
 public:
  Achievement(MissionScene& scene, bool isRoot, bool isBack) : MissionSubScene(scene, Type::Achievement, isRoot, isBack) {}

  void Enter() override;
};
