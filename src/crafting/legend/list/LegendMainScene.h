#pragma once

#include "crafting/scene/LegendSubScene.h"

/// The cards that can be crafted.
// Partial: only its place.
class LegendMainScene : public LegendSubScene {
 public:
  explicit LegendMainScene(LegendScene& scene) : LegendSubScene(scene, Type::Main, false, true) {}

  void Enter() override;
};
