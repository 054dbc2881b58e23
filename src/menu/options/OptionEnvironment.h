#pragma once

#include "menu/options/OptionSubScene.h"

/// The tab for graphics, vibration and sound.
class OptionEnvironment : public OptionSubScene {
 public:
  explicit OptionEnvironment(OptionScene& scene) : OptionSubScene(scene, Type::environment) {}

  void Enter() override;
};
