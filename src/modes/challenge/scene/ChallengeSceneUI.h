#pragma once

#include "ui/screens/UIManager.h"

namespace Unit {
class SceneUnitUI;
}

/// The background of the challenge scene, and a slot for the screen of each page.
class ChallengeSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
