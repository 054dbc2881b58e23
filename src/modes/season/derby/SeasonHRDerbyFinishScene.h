#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Plays out the derby's bracket without the user, and asks for his rewards.
class SeasonHRDerbyFinishScene : public SeasonSubScene {
 public:
  explicit SeasonHRDerbyFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::HRDerbyFinish) {}

  void Enter() override;
  bool OnBack() override { return true; }
};
