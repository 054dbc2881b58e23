#pragma once

#include "modes/challenge/scene/ChallengeSubScene.h"

/// The result pages after a match. The user leaves them by their buttons only, not by the back key.
class ChallengeMatchEndScene : public ChallengeSubScene {
 public:
  explicit ChallengeMatchEndScene(ChallengeScene& scene) : ChallengeSubScene(scene, Type::MatchResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
};
