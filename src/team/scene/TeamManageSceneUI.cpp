#include "team/scene/TeamManageSceneUI.h"

#include "team/badges/screen/TeamAbilitySceneUI.h"
#include "team/editor/TeamManageRosterSceneUI.h"
#include "team/equipment/exchange/EquipUpgradeSceneUI.h"
#include "team/equipment/player/PlayerEquipmentSceneUI.h"
#include "team/equipment/scene/EquipManageSceneUI.h"
#include "team/equipment/uniforms/TeamUniformEquipmentSceneUI.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/inventory/PlayerInvenSceneUI.h"
#include "team/lobby/TeamManageLobbyScreens.h"
#include "team/trade/TradeSceneUI.h"

TEMPLATE("TeamManage/TeamManageSceneUI", TeamManageSceneUI)

template <class Screen>
Ref<Screen> TeamManageSceneUI::Open(Slot slot, const char* path) {
  Ref<Screen> screen = Active<Screen>(slot, path);
  if (!screen) Log::Error("[TEAM_MANAGE] {0} active is failed!", path);
  return screen;
}

Ref<TeamManageLobbySceneUI> TeamManageSceneUI::ActiveLobbySceneUI() {
  return Open<TeamManageLobbySceneUI>(kLobby, "TeamManage/TeamManageLobbySceneUI");
}

Ref<TeamAbilitySceneUI> TeamManageSceneUI::ActiveTeamAbilitySceneUI() {
  return Open<TeamAbilitySceneUI>(kBadges, "TeamManage/TeamAbility/TeamAbilitySceneUI");
}

Ref<TeamManageRosterSceneUI> TeamManageSceneUI::ActiveRosterLineupUI() {
  return Open<TeamManageRosterSceneUI>(kRoster, "TeamManage/TeamManageRosterSceneUI");
}

Ref<PlayerInvenSceneUI> TeamManageSceneUI::ActivePlayerInventoryUI() {
  return Open<PlayerInvenSceneUI>(kInventory, "TeamManage/PlayerInvenSceneUI");
}

Ref<PlayerUpgradeSceneUI> TeamManageSceneUI::ActivePlayerUpgradeUI() {
  return Open<PlayerUpgradeSceneUI>(kGrowth, "TeamManage/Upgrade/PlayerUpgradeSceneUI");
}

Ref<TradeSceneUI> TeamManageSceneUI::ActiveTradeUI() {
  return Open<TradeSceneUI>(kTrade, "TeamManage/PlayerTradeSceneUI");
}

Ref<EquipManageSceneUI> TeamManageSceneUI::ActiveEquipManageUI() {
  return Open<EquipManageSceneUI>(kEquipment, "Equipment/EquipManageSceneUI");
}

Ref<PlayerEquipmentSceneUI> TeamManageSceneUI::ActivePlayerEquipmentSceneUI() {
  return Open<PlayerEquipmentSceneUI>(kPlayerEquipment, "Equipment/PlayerEquipmentSceneUI");
}

Ref<EquipUpgradeSceneUI> TeamManageSceneUI::ActiveEquipUpgradeSceneUI() {
  return Open<EquipUpgradeSceneUI>(kEquipUpgrade, "Equipment/EquipUpgradeSceneUI");
}

Ref<TeamUniformEquipmentSceneUI> TeamManageSceneUI::ActiveTeamUniformEquipmentSceneUI() {
  return Open<TeamUniformEquipmentSceneUI>(kTeamUniform, "TeamManage/TeamUniformEquipmentSceneUI");
}
