#include "crafting/scene/LegendSubScene.h"

#include "app/frame/AppScene.h"
#include "crafting/scene/LegendScene.h"
#include "economy/shop/offers/PresentOffers.h"

void LegendSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  PresentOffers(SceneType::LegendScene, ToInt(sceneType));
}

Ref<LegendSceneUI> LegendSubScene::sceneUI() const { return scene.sceneUI; }
