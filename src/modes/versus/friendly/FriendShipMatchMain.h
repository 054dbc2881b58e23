#pragma once

#include "app/frame/AppScene.h"
#include "modes/versus/messages/FriendRoomMessages.h"
#include "modes/versus/scene/VersusSubScene.h"

/// The room in which two friends agree on a match.
// Partial: has no screen; it can only be left.
class FriendShipMatchMain : public VersusSubScene {
 public:
  explicit FriendShipMatchMain(VersusScene& scene) : VersusSubScene(scene, Type::FriendShipMain) {}

  bool OnBack() override {
    Net::GProtocol::OnSend_R_EXERCISE_PLAYER_EXIT();
    return true;
  }
  /// The user has left, or the other one.
  void OnExit() { AppScene::Back(); }
  void outPlayer() { AppScene::Back(); }
};
