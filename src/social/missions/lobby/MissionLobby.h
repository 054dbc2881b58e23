#pragma once

#include "social/missions/scene/MissionSubScene.h"

class MissionLobbyUI;

/// The way to the other places, and how far the user is in each.
class MissionLobby : public MissionSubScene {
 public:
  MissionLobby(MissionScene& scene, bool isRoot, bool isBack) : MissionSubScene(scene, Type::Lobby, isRoot, isBack) {}

  void Enter() override;
  void Exit() override;
  /// How many of each are completed.
  void Refresh(int daily, int achievement, int collection);

 private:
  void StateChange(Type type);

  Ref<MissionLobbyUI> ui;
};
