#pragma once

#include "modes/challenge/scene/ChallengeSubScene.h"
#include "modes/teams/StartCountdown.h"

class ChallengeMatchStartUI;

/// Shows both teams for a few seconds, then starts the match.
class ChallengeMatchStartScene : public ChallengeSubScene {
 public:
  explicit ChallengeMatchStartScene(ChallengeScene& scene) : ChallengeSubScene(scene, Type::MatchStart) {}

  void Enter() override;
  void Execute() override;
  void Exit() override;
  bool OnBack() override;

 private:
  Ref<ChallengeMatchStartUI> matchStartUI;
  StartCountdown countdown;
};
