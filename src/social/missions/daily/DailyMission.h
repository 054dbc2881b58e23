#pragma once

#include "social/missions/scene/MissionSubScene.h"

class DailyMissionUI;

/// The sub-scene of the mission scene that shows today's missions.
class DailyMission : public MissionSubScene {
 public:
  explicit DailyMission(MissionScene& scene) : MissionSubScene(scene, Type::Mission) {}

  void Enter() override;
  void Exit() override;
  /// Updates the page after the missions, or the adverts above them, have changed.
  void RecvInfo();

 private:
  void AllReceiveAction();
  void MissionItemAction(int nUID);
  void OnClickAD();

  Ref<DailyMissionUI> ui;
};
