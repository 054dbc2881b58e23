/*
 * Entering a recruit place reports its type to AppScene, then presents its offers.
 */
#include "economy/market/scene/PlayerRecruitSubScene.h"

#include "app/frame/AppScene.h"
#include "economy/shop/offers/PresentOffers.h"

void PlayerRecruitSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  PresentOffers(SceneType::PlayerRecruitScene, ToInt(sceneType));
}
