#pragma once

#include "economy/market/scene/PlayerRecruitSubScene.h"
#include "ui/screens/SceneUnitUI.h"
#include "ui/screens/UIManager.h"

/// The background of the recruit scene and a slot for the screen of each of its places.
class PlayerRecruitSceneUI : public UIManager {
 public:
  using Type = PlayerRecruitSubScene::Type;

  void Describe(Fields& f) override { FIELD(uiSceneUnit); }
  void Init() override;

  /// Null, and logged, when there is no such screen.
  template <class Screen>
  Ref<Screen> Open(Type type, const char* path) {
    Ref<Screen> screen = Active<Screen>(ToInt(type), path);
    if (!screen) Log::Error("[PLAYER RECRUIT] {0} active is failed!", path);
    return screen;
  }
  void Close(Type type) { Remove(ToInt(type)); }

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
