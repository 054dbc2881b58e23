#pragma once

#include "social/missions/scene/MissionSubScene.h"
#include "ui/screens/SceneUnitUI.h"
#include "ui/screens/UIManager.h"

/// The screens of the mission scene, one for each of its places.
class MissionSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override { FIELD(uiSceneUnit); }
  void Init() override;
  Ref<UIBase> ActiveUI(MissionSubScene::Type type);

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
