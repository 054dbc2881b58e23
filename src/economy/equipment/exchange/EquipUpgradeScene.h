#pragma once

#include "team/scene/TeamManageSubScene.h"

class EquipUpgradeSceneUI;

/// The page on which the user exchanges spare equipment for points, and points for a reward.
class EquipUpgradeScene : public TeamManageSubScene {
 public:
  explicit EquipUpgradeScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::EquipUpgrade, WayBack::Skips) {}

  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  /// Called when the server has sent the user's points, to show them.
  void Apply();

  Ref<EquipUpgradeSceneUI> uiUpgradeScene;
};
