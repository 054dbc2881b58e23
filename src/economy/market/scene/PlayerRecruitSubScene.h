#pragma once

#include "app/frame/SubScene.h"

class PlayerRecruitScene;

GAME_ENUM(PlayerRecruitSubSceneType, int, Lobby, Auction, Scout, PlayerPiece, Max)

/// A sub-scene of the recruit scene, such as the market or the scouts.
class PlayerRecruitSubScene : public SubScene<PlayerRecruitScene, PlayerRecruitSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
