#pragma once

#include "app/frame/SubScene.h"

class VersusScene;

GAME_ENUM(VersusSubSceneType, int, VersusMain, VersusAction, VersusSimul, FriendShipMain, FriendShipResult, MatchStart,
          MatchFinish, MatchResult)

/// One part of the versus scene, such as a lobby. An override of `Exit` calls this one at its end.
class VersusSubScene : public SubScene<VersusScene, VersusSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
  void Exit() override;
  /// Shows the current records of `VersusManager`.
  virtual void Refresh() {}
  /// Called after the connection to the game server was lost, which ends a search or a room. Live matches have a server
  /// of their own.
  virtual void OnReconnected() {}
};
