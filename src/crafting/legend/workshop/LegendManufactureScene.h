#pragma once

#include "crafting/scene/LegendSubScene.h"

/// One card that can be crafted, with its recipe.
// Partial: only its place.
class LegendManufactureScene : public LegendSubScene {
 public:
  explicit LegendManufactureScene(LegendScene& scene) : LegendSubScene(scene, Type::Manufacture, false, true) {}

  void Enter() override;
};
