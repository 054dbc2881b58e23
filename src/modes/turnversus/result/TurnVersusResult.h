#pragma once

#include "modes/turnversus/scene/TurnVersusSubScene.h"

/// Shows the result of a match after its last out, and then leads to the lobby.
class TurnVersusResult : public TurnVersusSubScene {
 public:
  explicit TurnVersusResult(TurnVersusScene& scene) : TurnVersusSubScene(scene, Type::MatchResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;

 private:
  void OnNextPage();
};
