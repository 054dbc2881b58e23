#pragma once

#include "ui/screens/UIManager.h"

class PlayerInvenSceneUI;
namespace Unit {
class SceneUnitUI;
}

/// The background of team management and a slot for the screen of each sub-scene.
// Partial: only what the login, the main menu and the card screens need.
class TeamManageSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Ref<PlayerInvenSceneUI> ActivePlayerInventoryUI();
  Ref<PlayerInvenSceneUI> InactivePlayerInventoryUI();

 private:
  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
