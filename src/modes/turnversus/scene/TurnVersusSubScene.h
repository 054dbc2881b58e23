#pragma once

#include "app/frame/SubScene.h"

class TurnVersusScene;

GAME_ENUM(TurnVersusSubSceneType, int, Main, MatchStart, MatchResult, Max)

/// One stage of the turn versus scene.
class TurnVersusSubScene : public SubScene<TurnVersusScene, TurnVersusSubSceneType> {
 public:
  using SubScene::SubScene;
  /// Shows the manager's records anew.
  virtual void Refresh() {}
};
