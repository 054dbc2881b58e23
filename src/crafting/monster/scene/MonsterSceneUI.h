#pragma once

#include "crafting/monster/scene/MonsterSubScene.h"
#include "ui/screens/SceneUnitUI.h"
#include "ui/screens/UIManager.h"

/// The screens of the monster scene, one for each of its places.
class MonsterSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override { FIELD(uiSceneUnit); }
  void Init() override;
  Ref<UIBase> ActiveSceneUI(MonsterSubScene::Type type);

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
