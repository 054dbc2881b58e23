#pragma once

#include "social/missions/scene/MissionSubScene.h"

/// The collection book as a place of the mission scene.
// Partial: only its place.
class Collection : public MissionSubScene {
 public:
  Collection(MissionScene& scene, bool isRoot, bool isBack)
      : MissionSubScene(scene, Type::Collection, isRoot, isBack) {}

  void Enter() override;
};
