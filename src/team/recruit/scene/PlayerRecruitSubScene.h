#pragma once

#include "app/frame/SubScene.h"
#include "economy/market/PlayerRecruitSubSceneType.h"

class PlayerRecruitScene;

/// A sub-scene of the recruit scene, such as the market or the scouts.
class PlayerRecruitSubScene : public SubScene<PlayerRecruitScene, PlayerRecruitSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
