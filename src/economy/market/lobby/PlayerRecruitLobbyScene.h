#pragma once

#include "economy/market/scene/PlayerRecruitSubScene.h"

/// The first page of recruiting, from which the other places are reached.
// Partial: it has no screen yet.
class PlayerRecruitLobbyScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitLobbyScene(PlayerRecruitScene& scene) : PlayerRecruitSubScene(scene, Type::Lobby, true, true) {}

  /// Shows what the server has told of the market and the scouts.
  void ApplyLobby() {}
};
