#pragma once

#include "social/friends/scene/FriendSubScene.h"

class FriendRelationSceneUI;

/// The requests and recommendations as a tab of the friend scene.
class FriendRelationScene : public FriendSubScene {
 public:
  explicit FriendRelationScene(FriendScene& scene) : FriendSubScene(scene, Type::relation) {}

  void Enter() override;
  void Exit() override;
  void Apply() override;

 private:
  Ref<FriendRelationSceneUI> ui;
};
