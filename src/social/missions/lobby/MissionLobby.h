#pragma once

#include "social/missions/scene/MissionSubScene.h"

class MissionLobbyUI;

/// The way to the other places, and how far the user is in each.
class MissionLobby : public MissionSubScene {
 public:
  explicit MissionLobby(MissionScene& scene) : MissionSubScene(scene, Type::Lobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  /// How many of each are completed.
  void Refresh(int daily, int achievement, int collection);

 private:
  void StateChange(Type type);

  Ref<MissionLobbyUI> ui;
};
