#pragma once

#include "ui/screens/UIManager.h"

namespace Unit {
class SceneUnitUI;
}

/// The screen of a scene with several places: its background, and a slot for the screen of each place.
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
