#pragma once

#include "app/frame/SubScene.h"

class FriendScene;

GAME_ENUM(FriendSubSceneType, int, List, Invite, relation, Max)

/// One of the friend scene's tabs.
class FriendSubScene : public SubScene<FriendScene, FriendSubSceneType> {
 public:
  using SubScene::SubScene;
  /// Shows the lists as they are now.
  virtual void Apply() = 0;
};
