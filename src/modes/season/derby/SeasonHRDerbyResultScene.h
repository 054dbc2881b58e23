#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Shows how the home run derby has ended, and the user's rewards.
class SeasonHRDerbyResultScene : public SeasonSubScene {
 public:
  explicit SeasonHRDerbyResultScene(SeasonScene& root) : SeasonSubScene(root, Type::HRDerbyResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;

 private:
  void OnNextPage();
};
