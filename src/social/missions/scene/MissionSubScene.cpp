/*
 * Presents the offers for a sub-scene whenever it is entered.
 */
#include "social/missions/scene/MissionSubScene.h"

#include "economy/shop/offers/PresentOffers.h"

void MissionSubScene::Enter() {
  SubScene::Enter();
  PresentOffers(SceneType::MissionScene, ToInt(sceneType));
}
