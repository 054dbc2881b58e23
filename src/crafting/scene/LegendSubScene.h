#pragma once

#include "app/frame/SubScene.h"
#include "crafting/scene/LegendSubSceneType.h"

class LegendScene;

/// One of the places inside the crafting scene.
class LegendSubScene : public SubScene<LegendScene, LegendSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
