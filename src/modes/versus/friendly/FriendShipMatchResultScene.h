#pragma once

#include "modes/versus/scene/VersusSubScene.h"

class FriendShipMatchResultSceneUI;

/// Shows the pages after a friendly match, and then the main menu.
class FriendShipMatchResultScene : public VersusSubScene {
 public:
  explicit FriendShipMatchResultScene(VersusScene& scene) : VersusSubScene(scene, Type::FriendShipResult) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;

 private:
  Ref<FriendShipMatchResultSceneUI> matchResultUI;
};
