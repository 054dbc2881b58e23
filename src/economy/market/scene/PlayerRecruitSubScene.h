#pragma once

#include "app/frame/SubScene.h"

class PlayerRecruitScene;

GAME_ENUM(PlayerRecruitSubSceneType, int, Lobby, Auction, Scout, PlayerPiece, Max)

/// One of the places inside the recruit scene.
class PlayerRecruitSubScene : public SubScene<PlayerRecruitScene, PlayerRecruitSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
