#pragma once

#include "social/missions/scene/MissionSubScene.h"

class AchievementUI;

/// The achievements as a place of the mission scene.
class Achievement : public MissionSubScene {
 public:
  Achievement(MissionScene& scene, bool isRoot, bool isBack)
      : MissionSubScene(scene, Type::Achievement, isRoot, isBack) {}

  void Enter() override;
  void Exit() override;
  /// The user's progress has arrived or changed.
  void Refresh();

 private:
  Ref<AchievementUI> ui;
};
