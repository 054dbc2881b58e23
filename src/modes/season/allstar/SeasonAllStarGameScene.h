#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Presents the all-star sides and starts their game.
// Partial: only its place among the sub-scenes.
class SeasonAllStarGameScene : public SeasonSubScene {
 public:
  explicit SeasonAllStarGameScene(SeasonScene& root) : SeasonSubScene(root, Type::AllStarGame) {}
  void Enter() override;
};
