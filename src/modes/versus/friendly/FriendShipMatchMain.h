#pragma once

#include "modes/versus/scene/VersusSubScene.h"

class FriendShipMatchMainUI;

/// The room in which two friends agree on a match. Each choice goes to the server, whose echo shows it.
class FriendShipMatchMain : public VersusSubScene {
 public:
  explicit FriendShipMatchMain(VersusScene& scene) : VersusSubScene(scene, Type::FriendShipMain) {}

  void Enter() override;
  void Exit() override;
  /// Asks to leave; the answer comes to `OnExit`.
  bool OnBack() override;
  void Refresh() override;
  /// The other user was told that this one has left.
  void OnReconnected() override;

  void OnExit();
  /// The other user has left.
  void outPlayer();
  void OnKicked();

 private:
  void LeaveWith(StringId reason);

  Ref<FriendShipMatchMainUI> ui;
};
