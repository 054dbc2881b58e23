#include "social/missions/scene/MissionSubScene.h"

#include "app/frame/AppScene.h"
#include "economy/shop/offers/PresentOffers.h"
#include "social/missions/scene/MissionScene.h"

void MissionSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  PresentOffers(SceneType::MissionScene, ToInt(sceneType));
}

Ref<MissionSceneUI> MissionSubScene::sceneUI() const { return scene.sceneUI; }
