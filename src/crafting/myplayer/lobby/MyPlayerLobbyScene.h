#pragma once

#include "crafting/scene/LegendSubScene.h"

/// The slots of the user's own players.
// Partial: only its place.
class MyPlayerLobbyScene : public LegendSubScene {
 public:
  explicit MyPlayerLobbyScene(LegendScene& scene) : LegendSubScene(scene, Type::MyPlayerLobby, true, true) {}

  void Enter() override;
};
