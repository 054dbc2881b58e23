#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Decides the home run derby without a match.
// Partial: only its place among the sub-scenes.
class SeasonHRDerbySimulScene : public SeasonSubScene {
 public:
  explicit SeasonHRDerbySimulScene(SeasonScene& root) : SeasonSubScene(root, Type::HRDerbySimul) {}
  void Enter() override;
};
