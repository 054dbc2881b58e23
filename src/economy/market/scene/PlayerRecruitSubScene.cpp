#include "economy/market/scene/PlayerRecruitSubScene.h"

#include "app/frame/AppScene.h"
#include "economy/shop/offers/DirectChargeEventBoxUI.h"
#include "economy/shop/offers/DirectlyChargeBuyEventBoxUI.h"

void PlayerRecruitSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  DirectlyChargeBuyEventBoxUI::Open(SceneType::PlayerRecruitScene, ToInt(sceneType));
  DirectChargeEventBoxUI::Open(SceneType::PlayerRecruitScene, ToInt(sceneType));
}
