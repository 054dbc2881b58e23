#pragma once

#include "social/missions/scene/MissionSubScene.h"

class ClubMissionUI;

/// The sub-scene of the mission scene that shows the missions of the user's club.
class ClubMission : public MissionSubScene {
 public:
  explicit ClubMission(MissionScene& scene) : MissionSubScene(scene, Type::ClubMission) {}

  void Enter() override;
  void Exit() override;
  void RecvInfo();

 private:
  Ref<ClubMissionUI> ui;
};
