#pragma once

#include "modes/versus/scene/VersusSubScene.h"

class VersusMatchResultSceneUI;

/// Shows the pages after a ranked match, and then the mode's lobby.
class VersusMatchResultScene : public VersusSubScene {
 public:
  explicit VersusMatchResultScene(VersusScene& scene) : VersusSubScene(scene, Type::MatchResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;

 private:
  void Leave();

  Ref<VersusMatchResultSceneUI> matchResultUI;
};
