#pragma once

#include "ui/screens/UIManager.h"

namespace Unit {
class SceneUnitUI;
}

/// The screen of a scene with several sub-scenes: the background, and a slot for the screen of each sub-scene.
class HostSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 protected:
  explicit HostSceneUI(int slotCount) : slotCount_(slotCount) {}

 private:
  int slotCount_;
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
