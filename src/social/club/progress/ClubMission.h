#pragma once

#include "social/missions/scene/MissionSubScene.h"

/// The missions of the user's club as a place of the mission scene.
// Partial: only its place.
class ClubMission : public MissionSubScene {
 public:
  ClubMission(MissionScene& scene, bool isRoot, bool isBack)
      : MissionSubScene(scene, Type::ClubMission, isRoot, isBack) {}

  void Enter() override;
};
