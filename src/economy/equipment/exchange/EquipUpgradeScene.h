#pragma once

#include "team/scene/TeamManageSubScene.h"

class EquipUpgradeSceneUI;

/// The page on which spare equipment becomes points, and points a reward.
class EquipUpgradeScene : public TeamManageSubScene {
 public:
  explicit EquipUpgradeScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::EquipUpgrade, WayBack::Skips) {}

  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  /// The user's points have arrived.
  void Apply();

  Ref<EquipUpgradeSceneUI> uiUpgradeScene;
};
