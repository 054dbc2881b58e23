#pragma once

#include "social/missions/scene/MissionSubScene.h"

class ClubMissionUI;

/// The missions of the user's club as a place of the mission scene.
class ClubMission : public MissionSubScene {
 public:
  ClubMission(MissionScene& scene, bool isRoot, bool isBack)
      : MissionSubScene(scene, Type::ClubMission, isRoot, isBack) {}

  void Enter() override;
  void Exit() override;
  void RecvInfo();

 private:
  Ref<ClubMissionUI> ui;
};
