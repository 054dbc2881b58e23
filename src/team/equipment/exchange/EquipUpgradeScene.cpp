/*
 * Connects the page to the server's data: Enter opens the UI and asks for the slots, and the
 * refresh for Equip_ExchangeInfo then calls Apply. Until then, and after Exit, Apply and Refresh
 * do nothing if there is no UI.
 */
#include "team/equipment/exchange/EquipUpgradeScene.h"

#include "team/equipment/exchange/EquipExchangeMessages.h"
#include "team/equipment/exchange/EquipUpgradeSceneUI.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "ui/screens/RefreshUI.h"

static constexpr std::string_view kEquipExchangeInfoRefresh = "EquipExchangeInfo";

void EquipUpgradeScene::Enter() {
  TeamManageSubScene::Enter();
  // Registered before the request goes out, so that its answer finds the handler in place.
  RefreshUI::Register(kEquipExchangeInfoRefresh, RefreshType::Equip_ExchangeInfo, {this, &EquipUpgradeScene::Apply});
  uiUpgradeScene = sceneUI() ? sceneUI()->ActiveEquipUpgradeSceneUI() : nullptr;
  if (uiUpgradeScene) Net::GProtocol::OnSend_R_EQUIP_EXCHANGE_INFO();
}

void EquipUpgradeScene::Exit() {
  uiUpgradeScene = nullptr;
  if (sceneUI()) sceneUI()->InactiveEquipUpgradeSceneUI();
  RefreshUI::Remove(kEquipExchangeInfoRefresh);
}

void EquipUpgradeScene::Apply() {
  if (uiUpgradeScene) uiUpgradeScene->Apply();
}

void EquipUpgradeScene::Refresh() {
  if (uiUpgradeScene) uiUpgradeScene->Refresh();
}
