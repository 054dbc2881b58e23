#pragma once

#include "app/frame/SubScene.h"

class VersusScene;

GAME_ENUM(VersusSubSceneType, int, VersusMain, VersusAction, VersusSimul, FriendShipMain, FriendShipResult, MatchStart,
          MatchFinish, MatchResult)

/// One part of the versus scene, such as a lobby. A derived class that overrides `Exit` has to call the one here last.
class VersusSubScene : public SubScene<VersusScene, VersusSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
  void Exit() override;
  /// Shows the current records of `VersusManager`.
  virtual void Refresh() {}
  /// Called after the connection to the game server was lost, which ends a search or a room. Matches run on a server of
  /// their own.
  virtual void OnReconnected() {}
};
