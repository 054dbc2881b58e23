#pragma once

#include "social/missions/scene/MissionSubScene.h"

class MissionLobbyUI;

/// The first page of the mission scene: leads to its other sub-scenes, and shows the user's progress in each.
class MissionLobby : public MissionSubScene {
 public:
  explicit MissionLobby(MissionScene& scene) : MissionSubScene(scene, Type::Lobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  /// Shows how many missions, achievements and collections are completed.
  void Refresh(int daily, int achievement, int collection);

 private:
  void StateChange(Type type);

  Ref<MissionLobbyUI> ui;
};
