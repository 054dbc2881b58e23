#include "crafting/scene/LegendSubScene.h"

#include "app/frame/AppScene.h"
#include "crafting/scene/LegendScene.h"
#include "economy/shop/offers/DirectChargeEventBoxUI.h"
#include "economy/shop/offers/DirectlyChargeBuyEventBoxUI.h"

void LegendSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  DirectlyChargeBuyEventBoxUI::Open(SceneType::LegendScene, ToInt(sceneType));
  DirectChargeEventBoxUI::Open(SceneType::LegendScene, ToInt(sceneType));
}

Ref<LegendSceneUI> LegendSubScene::sceneUI() const { return scene.sceneUI; }
