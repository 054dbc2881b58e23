#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Simulates the user's quick game, which nobody watches, to its end, within `Enter`.
class SeasonMatchSimulScene : public SeasonSubScene {
 public:
  explicit SeasonMatchSimulScene(SeasonScene& root) : SeasonSubScene(root, Type::MatchSimul) {}
  void Enter() override;
  void Exit() override;
  bool OnBack() override { return true; }
};
