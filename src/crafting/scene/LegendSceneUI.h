#pragma once

#include "crafting/scene/LegendSubScene.h"
#include "ui/screens/HostSceneUI.h"

/// The screens of the crafting scene, one for each of its sub-scenes.
class LegendSceneUI : public HostSceneUI {
 public:
  LegendSceneUI() : HostSceneUI(ToInt(LegendSubScene::Type::Max)) {}

  Ref<UIBase> ActiveUI(LegendSubScene::Type type);
};
