#pragma once

#include "modes/homerun/scene/HomerunSubScene.h"
#include "ui/screens/HostSceneUI.h"

/// The background of the homerun scene, and a slot for the screen of each sub-scene.
class HomerunSceneUI : public HostSceneUI {
 public:
  HomerunSceneUI() : HostSceneUI(ToInt(HomerunSubScene::Type::Max)) {}

  template <class Screen>
  Ref<Screen> Open(HomerunSubScene::Type type) {
    return Active<Screen>(ToInt(type), Format("Homerun/{0}SceneUI", type));
  }
};
