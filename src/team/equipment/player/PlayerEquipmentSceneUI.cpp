/*
 * Binds the three parts of the player equipment page to their template fields and passes Init on
 * to each of them; it holds no state of its own.
 */
#include "team/equipment/player/PlayerEquipmentSceneUI.h"

#include "engine/scene/FieldList.h"
#include "team/equipment/player/EquipmentEquipSelectStepUI.h"
#include "team/equipment/player/EquipmentPlayerInfoUI.h"
#include "team/equipment/player/EquipmentPlayerSelectStepUI.h"

TEMPLATE("Equipment/PlayerEquipmentSceneUI", PlayerEquipmentSceneUI)

void PlayerEquipmentSceneUI::Describe(Fields& f) { FIELDS(uiPlayerInfo, uiPlayerSelect, uiEquipSelect); }

void PlayerEquipmentSceneUI::Init() {
  uiPlayerInfo->Init();
  uiPlayerSelect->Init();
  uiEquipSelect->Init();
}
