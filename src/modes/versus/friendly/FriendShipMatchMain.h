#pragma once

#include "modes/versus/scene/VersusSubScene.h"

class FriendShipMatchMainUI;

/// The room in which two friends agree on a match. A choice is only shown once the server has sent it back.
class FriendShipMatchMain : public VersusSubScene {
 public:
  explicit FriendShipMatchMain(VersusScene& scene) : VersusSubScene(scene, Type::FriendShipMain) {}

  void Enter() override;
  void Exit() override;
  /// Asks the server to let the user leave; its answer calls `OnExit`.
  bool OnBack() override;
  void Refresh() override;
  /// Leaves the room. When the connection was lost, the server told the other user that this one had left.
  void OnReconnected() override;

  void OnExit();
  /// Tells the user that the other one has left.
  void outPlayer();
  void OnKicked();

 private:
  void LeaveWith(StringId reason);

  Ref<FriendShipMatchMainUI> ui;
};
