#pragma once

#include "crafting/scene/LegendSubScene.h"

/// The sub-scenes of the crafting scene, and the way back through them.
class LegendSceneManager : public SubScenes<LegendSubScene> {
 public:
  void Initialize(LegendScene& scene);
};
