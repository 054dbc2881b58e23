#pragma once

#include "ui/screens/UIManager.h"

class PlayerInvenSceneUI;
class PlayerUpgradeSceneUI;
class TeamAbilitySceneUI;
class TeamManageLobbySceneUI;
class TeamManageRosterSceneUI;
namespace Unit {
class SceneUnitUI;
}

/// The background of team management and a slot for the screen of each sub-scene.
// Partial: trade-in and equipment have no screens yet.
class TeamManageSceneUI : public UIManager {
 public:
  enum Slot { kLobby, kRoster, kInventory, kGrowth, kBadges, kSlotCount };

  void Describe(Fields& f) override;
  void Init() override;

  Ref<TeamManageLobbySceneUI> ActiveLobbySceneUI();
  Ref<TeamAbilitySceneUI> ActiveTeamAbilitySceneUI();
  Ref<TeamManageRosterSceneUI> ActiveRosterLineupUI();
  Ref<PlayerInvenSceneUI> ActivePlayerInventoryUI();
  Ref<PlayerUpgradeSceneUI> ActivePlayerUpgradeUI();
  void InactivePlayerEnchantUI() { Inactive(kGrowth); }
  void InactiveLobbySceneUI() { Inactive(kLobby); }
  void InactiveTeamAbilitySceneUI() { Inactive(kBadges); }
  void InactiveRosterLineupUI() { Inactive(kRoster); }
  void InactivePlayerInventoryUI() { Inactive(kInventory); }

 private:
  template <class Screen>
  Ref<Screen> Open(Slot slot, const char* path);

  Ref<Unit::SceneUnitUI> uiSceneUnit;
};
