#pragma once

#include "social/club/scene/ClubSubScene.h"

class ClubSearchSceneUI;

/// The list of all clubs, as a place of the club scene. A user without a club finds or founds one here.
class ClubSearchScene : public ClubSubScene {
 public:
  explicit ClubSearchScene(ClubScene& scene) : ClubSubScene(scene, Type::Search, WayBack::Skips) {}

  /// True for a user without a club: no way leads from here back to a club house.
  bool isRootScene() const override;
  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  void OnInvited();

  Ref<ClubSearchSceneUI> subSceneUI;
};
