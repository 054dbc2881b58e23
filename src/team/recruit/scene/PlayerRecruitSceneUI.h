#pragma once

#include "team/recruit/scene/PlayerRecruitSubScene.h"
#include "ui/screens/HostSceneUI.h"

/// The background of the recruit scene and a slot for the screen of each sub-scene.
class PlayerRecruitSceneUI : public HostSceneUI {
 public:
  using Type = PlayerRecruitSubScene::Type;

  PlayerRecruitSceneUI() : HostSceneUI(ToInt(Type::Max)) {}

  /// Opens the screen of that sub-scene; null if the template is missing, which is logged.
  template <class Screen>
  Ref<Screen> Open(Type type, const char* path) {
    Ref<Screen> screen = Active<Screen>(ToInt(type), path);
    if (!screen) Log::Error("[PLAYER RECRUIT] {0} active is failed!", path);
    return screen;
  }
  void Close(Type type) { Remove(ToInt(type)); }
};
