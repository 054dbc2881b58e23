#pragma once

#include "social/missions/scene/MissionSubScene.h"

class DailyMissionUI;

/// Today's missions as a place of the mission scene.
class DailyMission : public MissionSubScene {
 public:
  explicit DailyMission(MissionScene& scene) : MissionSubScene(scene, Type::Mission) {}

  void Enter() override;
  void Exit() override;
  /// Shows the missions after they, or the adverts above them, have changed.
  void RecvInfo();

 private:
  void AllReceiveAction();
  void MissionItemAction(int nUID);
  void OnClickAD();

  Ref<DailyMissionUI> ui;
};
