#pragma once

#include "modes/versus/scene/VersusScene.h"

/// The pages after a ranked match.
// Partial: shows none, and goes straight back to the lobby.
class VersusMatchResultScene : public VersusSubScene {
 public:
  explicit VersusMatchResultScene(VersusScene& scene) : VersusSubScene(scene, Type::MatchResult) {}

  void Execute() override { scene.ReturnToLobby(); }
};
