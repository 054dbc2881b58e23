#pragma once

#include "social/friends/scene/FriendSubScene.h"

class FriendInviteSceneUI;

/// The invitations as a tab of the friend scene.
class FriendInviteScene : public FriendSubScene {
 public:
  explicit FriendInviteScene(FriendScene& scene) : FriendSubScene(scene, Type::Invite) {}

  void Enter() override;
  void Exit() override;
  void Apply() override;

 private:
  void RegisterFacebook();
  void OnFBInvite();

  Ref<FriendInviteSceneUI> ui;
};
