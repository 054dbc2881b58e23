#pragma once

#include "social/club/scene/ClubSubScene.h"
#include "ui/screens/SceneUnitUI.h"
#include "ui/screens/UIManager.h"

/// The screens of the club scene, one for each of its places.
class ClubSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override { FIELD(uiSceneUnit); }
  void Init() override;
  template <class Screen>
  Ref<Screen> Open(ClubSubScene::Type type) {
    return Active<Screen>(ToInt(type), ScreenOf(type));
  }

 private:
  static std::string ScreenOf(ClubSubScene::Type type);

  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
