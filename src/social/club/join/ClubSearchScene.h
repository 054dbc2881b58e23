#pragma once

#include "social/club/scene/ClubSubScene.h"

class ClubSearchSceneUI;

/// The sub-scene of the club scene with the list of all clubs. A user without a club can join or found one here.
class ClubSearchScene : public ClubSubScene {
 public:
  explicit ClubSearchScene(ClubScene& scene) : ClubSubScene(scene, Type::Search, WayBack::Skips) {}

  /// True for a user without a club: they have no club house to which the back key could lead.
  bool isRootScene() const override;
  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  void OnInvited();

  Ref<ClubSearchSceneUI> subSceneUI;
};
