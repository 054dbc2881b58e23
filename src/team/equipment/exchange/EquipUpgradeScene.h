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
  /// Shows the user's points, once the server has sent them.
  void Apply();

  Ref<EquipUpgradeSceneUI> uiUpgradeScene;
};
