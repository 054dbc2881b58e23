#pragma once

#include "social/missions/scene/MissionSubScene.h"

class ClubMissionUI;

/// The missions of the user's club as a place of the mission scene.
class ClubMission : public MissionSubScene {
 public:
  explicit ClubMission(MissionScene& scene) : MissionSubScene(scene, Type::ClubMission) {}

  void Enter() override;
  void Exit() override;
  void RecvInfo();

 private:
  Ref<ClubMissionUI> ui;
};
