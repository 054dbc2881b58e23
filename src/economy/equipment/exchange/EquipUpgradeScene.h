#pragma once

#include "team/scene/TeamManageSubScene.h"

/// The page on which spare equipment becomes points, and points a reward.
// Partial: it has no screen yet.
class EquipUpgradeScene : public TeamManageSubScene {
 public:
  explicit EquipUpgradeScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::EquipUpgrade, false, false) {}
};
