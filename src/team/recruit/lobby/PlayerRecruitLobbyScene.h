#pragma once

#include "team/recruit/lobby/PlayerRecruitLobbySceneUI.h"
#include "team/recruit/scene/PlayerRecruitSubScene.h"

/// The first page of recruiting, from which the user reaches the other sub-scenes.
class PlayerRecruitLobbyScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitLobbyScene(PlayerRecruitScene& scene)
      : PlayerRecruitSubScene(scene, Type::Lobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;

  /// Shows the state of the market and the scouts, when the server has sent it.
  void ApplyLobby();

 private:
  Ref<PlayerRecruitLobbySceneUI> mainSceneUI;
};
