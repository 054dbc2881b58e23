#pragma once

#include "app/frame/TStateManager.h"

class FriendScene;

GAME_ENUM(FriendSubSceneType, int, List, Invite, relation, Max)

/// One of the friend scene's tabs.
class FriendSubScene : public IState, public Tracked {
 public:
  using Type = FriendSubSceneType;

  FriendSubScene(FriendScene& scene, Type type) : sceneType(type), scene(scene) {}

  /// Each tab calls it first: notes the tab for the way back.
  void Enter() override;
  /// Shows the lists as they are now.
  virtual void Apply() = 0;

  const Type sceneType;

 protected:
  FriendScene& scene;
};
