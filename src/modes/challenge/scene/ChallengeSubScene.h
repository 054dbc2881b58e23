#pragma once

#include "app/frame/SubScene.h"

class ChallengeScene;

GAME_ENUM(ChallengePage, int, Main, MatchStart, MatchResult, Max)

/// One page of the challenge scene.
class ChallengeSubScene : public SubScene<ChallengeScene, ChallengePage> {
 public:
  ChallengeSubScene(ChallengeScene& scene, Type type)
      : SubScene(scene, type, type == Type::Main ? WayBack::Includes : WayBack::Skips) {}

  /// Removes the page's screen.
  void Exit() override;
  virtual void RefreshList() {}
};
