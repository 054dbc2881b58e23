#pragma once

#include "modes/versus/scene/VersusSubScene.h"

/// Tells the match's server that the user has left the field, and waits for the result.
class VersusMatchFinishScene : public VersusSubScene {
 public:
  explicit VersusMatchFinishScene(VersusScene& scene) : VersusSubScene(scene, Type::MatchFinish) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override { return true; }
};
