#pragma once

#include "modes/homerun/scene/HomerunSubScene.h"
#include "ui/screens/UIManager.h"

namespace Unit {
class SceneUnitUI;
}

/// The background of the homerun scene, and a slot for the screen of each sub-scene.
class HomerunSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  template <class Screen>
  Ref<Screen> Open(HomerunSubScene::Type type) {
    return Active<Screen>(ToInt(type), Format("Homerun/{0}SceneUI", type));
  }

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
