#pragma once

#include "crafting/myplayer/creation/SettingPageUI.h"

/// Face, hair, uniform and build.
class CostumeSettingUI : public SettingPageUI {
  /// A new face has beards of its own, and a new height its builds.
  void OnChosen(MyCostumeType type) override {
    if (type == MyCostumeType::FACE) Box(MyCostumeType::BEARD)->ApplyRandom();
    if (type == MyCostumeType::HEIGHT) Box(MyCostumeType::FORM_ID)->ApplyRandom();
  }
};
