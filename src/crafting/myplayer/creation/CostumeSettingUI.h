#pragma once

#include "crafting/myplayer/creation/SettingPageUI.h"

/// The tab for the player's face, hair, uniform and build.
class CostumeSettingUI : public SettingPageUI {
  /// Each face has its own list of beards, and each height its own list of builds.
  void OnChosen(MyCostumeType type) override {
    if (type == MyCostumeType::FACE) Box(MyCostumeType::BEARD)->ApplyRandom();
    if (type == MyCostumeType::HEIGHT) Box(MyCostumeType::FORM_ID)->ApplyRandom();
  }
};
