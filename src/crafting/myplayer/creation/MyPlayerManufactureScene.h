#pragma once

#include "crafting/scene/LegendSubScene.h"

/// Where the user makes a player of his own.
// Partial: only its place.
class MyPlayerManufactureScene : public LegendSubScene {
 public:
  explicit MyPlayerManufactureScene(LegendScene& scene)
      : LegendSubScene(scene, Type::MyPlayerManufacture, true, true) {}

  void Enter() override;
};
