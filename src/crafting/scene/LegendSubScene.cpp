#include "crafting/scene/LegendSubScene.h"

#include "economy/shop/offers/PresentOffers.h"

void LegendSubScene::Enter() {
  SubScene::Enter();
  PresentOffers(SceneType::LegendScene, ToInt(sceneType));
}
