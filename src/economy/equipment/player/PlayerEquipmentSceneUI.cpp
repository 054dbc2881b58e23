/*
 * Ties the page's three parts to its template and sets them up in turn. Init uses them without a
 * null check, so the template must supply all three.
 */
#include "economy/equipment/player/PlayerEquipmentSceneUI.h"

#include "economy/equipment/player/EquipmentEquipSelectStepUI.h"
#include "economy/equipment/player/EquipmentPlayerInfoUI.h"
#include "economy/equipment/player/EquipmentPlayerSelectStepUI.h"
#include "engine/scene/FieldList.h"

TEMPLATE("Equipment/PlayerEquipmentSceneUI", PlayerEquipmentSceneUI)

void PlayerEquipmentSceneUI::Describe(Fields& f) { FIELDS(uiPlayerInfo, uiPlayerSelect, uiEquipSelect); }

void PlayerEquipmentSceneUI::Init() {
  uiPlayerInfo->Init();
  uiPlayerSelect->Init();
  uiEquipSelect->Init();
}
