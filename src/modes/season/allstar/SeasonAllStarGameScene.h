#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Presents the all-star sides and starts their game.
class SeasonAllStarGameScene : public SeasonSubScene {
 public:
  explicit SeasonAllStarGameScene(SeasonScene& root) : SeasonSubScene(root, Type::AllStarGame) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;

 private:
  void OnStartAllStarGame();
  void OnStartAllStarGameEx();
};
