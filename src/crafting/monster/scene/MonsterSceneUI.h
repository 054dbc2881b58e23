#pragma once

#include "crafting/monster/scene/MonsterSubScene.h"
#include "ui/screens/HostSceneUI.h"

/// The screens of the monster scene, one for each of its sub-scenes.
class MonsterSceneUI : public HostSceneUI {
 public:
  MonsterSceneUI() : HostSceneUI(ToInt(MonsterSubScene::Type::Max)) {}

  Ref<UIBase> ActiveSceneUI(MonsterSubScene::Type type);
};
