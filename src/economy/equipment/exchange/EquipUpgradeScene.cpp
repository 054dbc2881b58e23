/*
 * Enters the page through its base, then shows the not-open-yet notice.
 */
#include "economy/equipment/exchange/EquipUpgradeScene.h"

#include "ui/boxes/NotOpenYet.h"

void EquipUpgradeScene::Enter() {
  TeamManageSubScene::Enter();
  ShowNotOpenYet();
}
