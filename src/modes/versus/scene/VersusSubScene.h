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
  /// Called when the connection to the game server is back after a loss. The server has then forgotten that the user
  /// was looking for an opponent, or was in the room of a friendly match. A match goes on, because it runs on a server
  /// of its own.
  virtual void OnReconnected() {}
};
