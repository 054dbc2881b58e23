#pragma once

#include "ui/screens/UIManager.h"

class PlayerInvenSceneUI;
class PlayerUpgradeSceneUI;
class TeamManageLobbySceneUI;
class TeamManageRosterSceneUI;
namespace Unit {
class SceneUnitUI;
}

/// The background of team management and a slot for the screen of each sub-scene.
// Partial: trade-in, equipment and badges have no screens yet.
class TeamManageSceneUI : public UIManager {
 public:
  enum Slot { kLobby, kRoster, kInventory, kGrowth, kSlotCount };

  void Describe(Fields& f) override;
  void Init() override;

  Ref<TeamManageLobbySceneUI> ActiveLobbySceneUI();
  Ref<TeamManageRosterSceneUI> ActiveRosterLineupUI();
  Ref<PlayerInvenSceneUI> ActivePlayerInventoryUI();
  Ref<PlayerUpgradeSceneUI> ActivePlayerUpgradeUI();
  void InactivePlayerEnchantUI() { Inactive(kGrowth); }
  void InactiveLobbySceneUI() { Inactive(kLobby); }
  void InactiveRosterLineupUI() { Inactive(kRoster); }
  void InactivePlayerInventoryUI() { Inactive(kInventory); }

 private:
  template <class Screen>
  Ref<Screen> Open(Slot slot, const char* path);

  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
