#pragma once

#include "ui/screens/UIManager.h"

class PlayerInvenSceneUI;
class PlayerUpgradeSceneUI;
class TeamAbilitySceneUI;
class TeamManageLobbySceneUI;
class TeamManageRosterSceneUI;
class TradeSceneUI;
namespace Unit {
class SceneUnitUI;
}

/// The background of team management and a slot for the screen of each sub-scene.
// Partial: equipment has no screen yet.
class TeamManageSceneUI : public UIManager {
 public:
  enum Slot { kLobby, kRoster, kInventory, kTrade, kGrowth, kBadges, kSlotCount };

  void Describe(Fields& f) override;
  void Init() override;

  Ref<TeamManageLobbySceneUI> ActiveLobbySceneUI();
  Ref<TeamAbilitySceneUI> ActiveTeamAbilitySceneUI();
  Ref<TeamManageRosterSceneUI> ActiveRosterLineupUI();
  Ref<PlayerInvenSceneUI> ActivePlayerInventoryUI();
  Ref<PlayerUpgradeSceneUI> ActivePlayerUpgradeUI();
  Ref<TradeSceneUI> ActiveTradeUI();
  void InactiveTradeUI() { Inactive(kTrade); }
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
