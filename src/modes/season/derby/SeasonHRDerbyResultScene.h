#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Shows how the home run derby has ended.
// Partial: only its place among the sub-scenes.
class SeasonHRDerbyResultScene : public SeasonSubScene {
 public:
  explicit SeasonHRDerbyResultScene(SeasonScene& root) : SeasonSubScene(root, Type::HRDerbyResult) {}
  void Enter() override;
};
