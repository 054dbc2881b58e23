#pragma once

#include "modes/teams/StartCountdown.h"
#include "modes/turnversus/scene/TurnVersusSubScene.h"

class TurnVersusStartUI;

/// Shows the user the new opponent for a few seconds, then starts the turn.
class TurnVersusStart : public TurnVersusSubScene {
 public:
  explicit TurnVersusStart(TurnVersusScene& scene) : TurnVersusSubScene(scene, Type::MatchStart) {}

  void Enter() override;
  void Execute() override;
  void Exit() override;
  bool OnBack() override;

 private:
  Ref<TurnVersusStartUI> ui;
  StartCountdown countdown;
};
