#pragma once

#include "crafting/scene/LegendSubScene.h"
#include "ui/screens/SceneUnitUI.h"
#include "ui/screens/UIManager.h"

/// The screens of the crafting scene, one for each of its places.
class LegendSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override { FIELD(uiSceneUnit); }
  void Init() override;
  Ref<UIBase> ActiveUI(LegendSubScene::Type type);

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
