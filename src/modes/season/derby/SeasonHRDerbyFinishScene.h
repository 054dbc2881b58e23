#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Simulates what is left of the home run derby, and asks for the user's rewards.
class SeasonHRDerbyFinishScene : public SeasonSubScene {
 public:
  explicit SeasonHRDerbyFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::HRDerbyFinish) {}

  void Enter() override;
  bool OnBack() override { return true; }
};
