/*
 * Looks for the exchange screen in the page's layout and passes Apply and Refresh on to it. If the
 * layout has none, none is made and both calls do nothing.
 */
#include "team/equipment/exchange/EquipUpgradeSceneUI.h"

#include "team/equipment/exchange/EquipExchangeUI.h"

TEMPLATE("Equipment/EquipUpgradeSceneUI", EquipUpgradeSceneUI)

void EquipUpgradeSceneUI::Init() {
  NewBases(ToInt(UpgradeUI::Max));
  UIManager::Init();
  uiEquipExchange = Active<EquipExchangeUI>(ToInt(UpgradeUI::ExchangeUI), "EquipExchangeUI", {}, /*find*/ true,
                                            /*make*/ false);
}

void EquipUpgradeSceneUI::Apply() {
  if (uiEquipExchange) uiEquipExchange->Apply();
}

void EquipUpgradeSceneUI::Refresh() {
  if (uiEquipExchange) uiEquipExchange->Refresh();
}
