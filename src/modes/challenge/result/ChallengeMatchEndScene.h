#pragma once

#include "modes/challenge/scene/ChallengeSubScene.h"

/// The page after a match; only its buttons lead away.
class ChallengeMatchEndScene : public ChallengeSubScene {
 public:
  explicit ChallengeMatchEndScene(ChallengeScene& scene) : ChallengeSubScene(scene, Type::MatchResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
};
