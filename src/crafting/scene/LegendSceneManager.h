#pragma once

#include "crafting/scene/LegendSubScene.h"

/// The places of the crafting scene and the way back through them.
class LegendSceneManager : public TSceneManager<LegendSubScene::Type> {
 public:
  void Initialize(LegendScene& scene);
  Ptr<LegendSubScene> currentSubScene() const { return currentObject().As<LegendSubScene>(); }
  bool OnBack();
};
