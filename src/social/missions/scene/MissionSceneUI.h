#pragma once

#include "social/missions/scene/MissionSubScene.h"
#include "ui/screens/HostSceneUI.h"

/// The screens of the mission scene, one for each of its sub-scenes.
class MissionSceneUI : public HostSceneUI {
 public:
  MissionSceneUI() : HostSceneUI(ToInt(MissionSubScene::Type::Max)) {}

  Ref<UIBase> ActiveUI(MissionSubScene::Type type);
};
