#pragma once

#include "app/frame/SubScene.h"
#include "crafting/scene/LegendSubSceneType.h"

class LegendScene;

/// A sub-scene of the crafting scene, such as the list of craftable cards.
class LegendSubScene : public SubScene<LegendScene, LegendSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
