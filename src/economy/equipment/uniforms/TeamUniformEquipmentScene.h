#pragma once

#include "team/scene/TeamManageSubScene.h"

/// The page that dresses the rosters.
// Partial: it has no screen yet.
class TeamUniformEquipmentScene : public TeamManageSubScene {
 public:
  explicit TeamUniformEquipmentScene(TeamManageScene& scene)
      : TeamManageSubScene(scene, Type::TeamUniform, false, false) {}
};
