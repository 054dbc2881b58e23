#pragma once

#include "app/frame/SubScene.h"

class TurnVersusScene;

GAME_ENUM(TurnVersusSubSceneType, int, Main, MatchStart, MatchResult, Max)

/// One part of the turn versus scene, such as its lobby.
class TurnVersusSubScene : public SubScene<TurnVersusScene, TurnVersusSubSceneType> {
 public:
  using SubScene::SubScene;
  /// Shows the current records of `TurnVersusManager`.
  virtual void Refresh() {}
};
