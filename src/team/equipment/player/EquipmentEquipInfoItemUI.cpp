/*
 * Draws one slot as either empty or filled. An empty slot shows the icon of the kind that belongs
 * there; a filled one shows the piece, its bonus text and, for a set piece, the set's mark.
 * `Apply` switches the parts of both states each time, so one item can go back and forth between
 * them, while the selection mark changes only through `SetSelected`.
 */
#include "team/equipment/player/EquipmentEquipInfoItemUI.h"

#include "app/sound/WithSound.h"
#include "cards/equipment/EquipKinds.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/equipment/EquipUnit.h"
#include "cards/equipment/EquipUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(EquipmentEquipInfoItemUI)

void EquipmentEquipInfoItemUI::Describe(Fields& f) {
  FIELDS(itemUnitUX, sprite_Selected, sprite_SlotIcon, sprite_SetMark, label_EquipName, label_EquipStat, goEffectRoot);
  f("OnClickItem", this, AppSound::With(UIEffectSound::MenuSelect, onClick));
}

void EquipmentEquipInfoItemUI::Apply(const EquipUnit& unit, int slotIndex, bool bPitcher) {
  const EquipKind* kind = EquipKind::OfSlot(slotIndex, bPitcher);
  UIUtil::SetSprite(sprite_SlotIcon, kind ? kind->icon : "");
  UIUtil::SetActive(sprite_SlotIcon, !unit.isEquip());
  UIUtil::SetActive(goEffectRoot, unit.isEquip());
  UIUtil::SetActive(sprite_SetMark, unit.isSetEquip());
  // The lines below read the data of a worn piece, so an empty slot must stop here.
  if (!unit.isEquip()) return;
  itemUnitUX->Apply(unit.itemUnit.itemUnit(), true);
  UIUtil::SetLabel(label_EquipName, unit.itemUnit.itemData->itemName);
  UIUtil::SetLabel(label_EquipStat, Equip::Utility::GetBonusText(unit.itemID()));
  if (unit.isSetEquip()) UIUtil::SetSprite(sprite_SetMark, unit.setData->equipSetSprite);
}

void EquipmentEquipInfoItemUI::SetSelected(bool bActive) { UIUtil::SetActive(sprite_Selected, bActive); }
