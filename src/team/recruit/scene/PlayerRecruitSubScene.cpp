#include "team/recruit/scene/PlayerRecruitSubScene.h"

#include "economy/shop/offers/PresentOffers.h"

void PlayerRecruitSubScene::Enter() {
  SubScene::Enter();
  PresentOffers(SceneType::PlayerRecruitScene, ToInt(sceneType));
}
