#pragma once

#include "social/club/scene/ClubSubScene.h"

class ClubSearchSceneUI;

/// All clubs as a place of the club scene. Whoever has none finds or founds one here.
class ClubSearchScene : public ClubSubScene {
 public:
  explicit ClubSearchScene(ClubScene& scene) : ClubSubScene(scene, Type::Search, WayBack::Skips) {}

  /// There is no way back into a house that is no longer his.
  bool isRootScene() const override;
  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  void OnInvited();

  Ref<ClubSearchSceneUI> subSceneUI;
};
