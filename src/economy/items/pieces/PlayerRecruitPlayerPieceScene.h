#pragma once

#include "economy/market/scene/PlayerRecruitSubScene.h"

/// Where pieces of players are put together.
// Partial: it has no screen yet.
class PlayerRecruitPlayerPieceScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitPlayerPieceScene(PlayerRecruitScene& scene)
      : PlayerRecruitSubScene(scene, Type::PlayerPiece, false, true) {}
};
