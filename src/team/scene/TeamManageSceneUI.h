#pragma once

#include "ui/screens/HostSceneUI.h"

class EquipManageSceneUI;
class EquipUpgradeSceneUI;
class PlayerEquipmentSceneUI;
class PlayerInvenSceneUI;
class PlayerUpgradeSceneUI;
class TeamAbilitySceneUI;
class TeamManageLobbySceneUI;
class TeamManageRosterSceneUI;
class TeamUniformEquipmentSceneUI;
class TradeSceneUI;

/// The background of team management and a slot for the screen of each sub-scene.
class TeamManageSceneUI : public HostSceneUI {
 public:
  enum Slot {
    kLobby,
    kRoster,
    kInventory,
    kTrade,
    kGrowth,
    kBadges,
    kEquipment,
    kPlayerEquipment,
    kEquipUpgrade,
    kTeamUniform,
    kSlotCount
  };

  TeamManageSceneUI() : HostSceneUI(kSlotCount) {}

  Ref<TeamManageLobbySceneUI> ActiveLobbySceneUI();
  Ref<TeamAbilitySceneUI> ActiveTeamAbilitySceneUI();
  Ref<TeamManageRosterSceneUI> ActiveRosterLineupUI();
  Ref<PlayerInvenSceneUI> ActivePlayerInventoryUI();
  Ref<PlayerUpgradeSceneUI> ActivePlayerUpgradeUI();
  Ref<TradeSceneUI> ActiveTradeUI();
  Ref<EquipManageSceneUI> ActiveEquipManageUI();
  Ref<PlayerEquipmentSceneUI> ActivePlayerEquipmentSceneUI();
  Ref<EquipUpgradeSceneUI> ActiveEquipUpgradeSceneUI();
  Ref<TeamUniformEquipmentSceneUI> ActiveTeamUniformEquipmentSceneUI();
  void InactiveEquipManageUI() { Inactive(kEquipment); }
  void InactivePlayerEquipmentSceneUI() { Inactive(kPlayerEquipment); }
  void InactiveEquipUpgradeSceneUI() { Inactive(kEquipUpgrade); }
  void InactiveTeamUniformEquipmentSceneUI() { Inactive(kTeamUniform); }
  void InactiveTradeUI() { Inactive(kTrade); }
  void InactivePlayerEnchantUI() { Inactive(kGrowth); }
  void InactiveLobbySceneUI() { Inactive(kLobby); }
  void InactiveTeamAbilitySceneUI() { Inactive(kBadges); }
  void InactiveRosterLineupUI() { Inactive(kRoster); }
  void InactivePlayerInventoryUI() { Inactive(kInventory); }

 private:
  template <class Screen>
  Ref<Screen> Open(Slot slot, const char* path);
};
