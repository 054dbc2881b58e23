#pragma once

#include "crafting/scene/LegendSubScene.h"

/// Where the user's own player grows.
// Partial: only its place.
class MyPlayerGrowUpScene : public LegendSubScene {
 public:
  explicit MyPlayerGrowUpScene(LegendScene& scene) : LegendSubScene(scene, Type::MyPlayerGrowth, true, true) {}

  void Enter() override;
};
