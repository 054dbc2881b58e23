#pragma once

#include "economy/market/lobby/PlayerRecruitLobbySceneUI.h"
#include "economy/market/scene/PlayerRecruitSubScene.h"

/// The first page of recruiting, from which the other places are reached.
class PlayerRecruitLobbyScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitLobbyScene(PlayerRecruitScene& scene)
      : PlayerRecruitSubScene(scene, Type::Lobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;

  /// Shows what the server has told of the market and the scouts.
  void ApplyLobby();

 private:
  Ref<PlayerRecruitLobbySceneUI> mainSceneUI;
};
