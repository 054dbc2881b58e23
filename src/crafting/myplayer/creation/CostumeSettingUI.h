#pragma once

#include "crafting/myplayer/creation/SettingPageUI.h"

/// The tab for the player's face, hair, uniform and build.
class CostumeSettingUI : public SettingPageUI {
  /// The beards depend on the face, and the builds on the height, so a new face or height resets them.
  void OnChosen(MyCostumeType type) override {
    if (type == MyCostumeType::FACE) Box(MyCostumeType::BEARD)->ApplyRandom();
    if (type == MyCostumeType::HEIGHT) Box(MyCostumeType::FORM_ID)->ApplyRandom();
  }
};
