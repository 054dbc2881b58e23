#pragma once

#include "modes/versus/scene/VersusScene.h"

/// The pages after a friendly match.
// Partial: shows none, and goes straight to the lobby.
class FriendShipMatchResultScene : public VersusSubScene {
 public:
  explicit FriendShipMatchResultScene(VersusScene& scene) : VersusSubScene(scene, Type::FriendShipResult) {}

  void Execute() override { scene.ReturnToLobby(); }
};
