/*
 * Enters the page through its base, then shows the not-open-yet notice.
 */
#include "economy/equipment/uniforms/TeamUniformEquipmentScene.h"

#include "ui/boxes/NotOpenYet.h"

void TeamUniformEquipmentScene::Enter() {
  TeamManageSubScene::Enter();
  ShowNotOpenYet();
}
