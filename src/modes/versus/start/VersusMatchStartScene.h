#pragma once

#include "modes/teams/StartCountdown.h"
#include "modes/versus/scene/VersusSubScene.h"

class VersusMatchStartSceneUI;

/// Shows both teams, and then tells the match's server that the match may begin.
class VersusMatchStartScene : public VersusSubScene {
 public:
  explicit VersusMatchStartScene(VersusScene& scene) : VersusSubScene(scene, Type::MatchStart) {}

  void Enter() override;
  void Execute() override;
  void Exit() override;
  bool OnBack() override;
  void OnReconnected() override;

 private:
  /// Returns to the lobby, because the server has not started the match.
  void GiveUp();

  Ref<VersusMatchStartSceneUI> matchSceneUI;
  StartCountdown countdown;
  /// Seconds since the server was told that the match may begin.
  float waited = 0;
};
