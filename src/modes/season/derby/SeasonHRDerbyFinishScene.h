#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Closes the home run derby.
// Partial: only its place among the sub-scenes.
class SeasonHRDerbyFinishScene : public SeasonSubScene {
 public:
  explicit SeasonHRDerbyFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::HRDerbyFinish) {}
  void Enter() override;
};
