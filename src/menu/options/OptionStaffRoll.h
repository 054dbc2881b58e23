#pragma once

#include "menu/options/OptionSubScene.h"

/// The tab for the credits.
class OptionStaffRoll : public OptionSubScene {
 public:
  explicit OptionStaffRoll(OptionScene& scene) : OptionSubScene(scene, Type::staffroll) {}

  void Enter() override;
};
