#include "social/missions/scene/MissionSubScene.h"

#include "app/frame/AppScene.h"
#include "economy/shop/offers/DirectChargeEventBoxUI.h"
#include "economy/shop/offers/DirectlyChargeBuyEventBoxUI.h"
#include "social/missions/scene/MissionScene.h"

void MissionSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  DirectlyChargeBuyEventBoxUI::Open(SceneType::MissionScene, ToInt(sceneType));
  DirectChargeEventBoxUI::Open(SceneType::MissionScene, ToInt(sceneType));
}

Ref<MissionSceneUI> MissionSubScene::sceneUI() const { return scene.sceneUI; }
