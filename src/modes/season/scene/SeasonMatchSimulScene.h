#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Simulates the user's quick game without showing it. `Enter` plays the whole game.
class SeasonMatchSimulScene : public SeasonSubScene {
 public:
  explicit SeasonMatchSimulScene(SeasonScene& root) : SeasonSubScene(root, Type::MatchSimul) {}
  void Enter() override;
  void Exit() override;
  bool OnBack() override { return true; }
};
