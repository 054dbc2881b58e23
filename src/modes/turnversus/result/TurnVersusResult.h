#pragma once

#include "modes/turnversus/scene/TurnVersusSubScene.h"

/// The sub-scene after the last out of a match, before the lobby.
class TurnVersusResult : public TurnVersusSubScene {
 public:
  explicit TurnVersusResult(TurnVersusScene& scene) : TurnVersusSubScene(scene, Type::MatchResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;

 private:
  void OnNextPage();
};
