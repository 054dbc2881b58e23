#pragma once

#include "social/club/scene/ClubSubScene.h"
#include "ui/screens/HostSceneUI.h"

/// The screens of the club scene, one for each of its sub-scenes.
class ClubSceneUI : public HostSceneUI {
 public:
  ClubSceneUI() : HostSceneUI(ToInt(ClubSubScene::Type::Max)) {}

  template <class Screen>
  Ref<Screen> Open(ClubSubScene::Type type) {
    return Active<Screen>(ToInt(type), ScreenOf(type));
  }

 private:
  static std::string ScreenOf(ClubSubScene::Type type);
};
