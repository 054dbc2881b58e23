#pragma once

#include "modes/turnversus/scene/TurnVersusSubScene.h"
#include "ui/screens/HostSceneUI.h"

/// The background of the turn versus scene, and a slot for the screen of each sub-scene.
class TurnVersusSceneUI : public HostSceneUI {
 public:
  TurnVersusSceneUI() : HostSceneUI(ToInt(TurnVersusSubScene::Type::Max)) {}

  template <class Screen>
  Ref<Screen> ActiveUI(TurnVersusSubScene::Type slot, const char* path) {
    return Active<Screen>(ToInt(slot), path);
  }
  void InActiveUI(TurnVersusSubScene::Type slot) { Inactive(ToInt(slot)); }
};
