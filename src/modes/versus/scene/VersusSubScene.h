#pragma once

#include "app/frame/SubScene.h"

class VersusScene;

GAME_ENUM(VersusSubSceneType, int, VersusMain, VersusAction, VersusSimul, FriendShipMain, FriendShipResult, MatchStart,
          MatchFinish, MatchResult)

/// One stage of the versus scene. An `Exit` ends with this one's.
class VersusSubScene : public SubScene<VersusScene, VersusSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
  void Exit() override;
  /// Shows the manager's records anew.
  virtual void Refresh() {}
  /// The game server had lost the user, and with him his search and his room. A live match has a server of its own.
  virtual void OnReconnected() {}
};
