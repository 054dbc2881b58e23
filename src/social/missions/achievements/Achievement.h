#pragma once

#include "social/missions/scene/MissionSubScene.h"

class AchievementUI;

/// The sub-scene of the mission scene that shows the achievements.
class Achievement : public MissionSubScene {
 public:
  explicit Achievement(MissionScene& scene) : MissionSubScene(scene, Type::Achievement) {}

  void Enter() override;
  void Exit() override;
  /// Shows the user's progress after it has arrived or changed.
  void Refresh();

 private:
  Ref<AchievementUI> ui;
};
