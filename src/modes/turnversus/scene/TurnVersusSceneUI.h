#pragma once

#include "modes/turnversus/scene/TurnVersusSubScene.h"
#include "ui/screens/UIManager.h"

namespace Unit {
class SceneUnitUI;
}

/// The background of the turn versus scene, and a slot for the screen of each sub-scene.
class TurnVersusSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  template <class Screen>
  Ref<Screen> ActiveUI(TurnVersusSubScene::Type slot, const char* path) {
    return Active<Screen>(ToInt(slot), path);
  }
  void InActiveUI(TurnVersusSubScene::Type slot) { Inactive(ToInt(slot)); }

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
