#pragma once

#include "team/scene/TeamManageSubScene.h"

class TeamManageLobbySceneUI;

/// The first page of team management, which leads to all its parts.
class TeamManageLobbyScene : public TeamManageSubScene {
 public:
  explicit TeamManageLobbyScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::Lobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  void OnChangeScene(Type type);

  Ref<TeamManageLobbySceneUI> uiLobbyScene;
};
