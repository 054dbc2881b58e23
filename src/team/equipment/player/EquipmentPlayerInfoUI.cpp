/*
 * Draws the chosen card, its slots and the panel beside them from a `SetInfo`, and hands taps to
 * the owner through callbacks. `Init` links the slots and the description once, and `Apply`
 * redraws everything from the current state. Nothing about the choice is stored here.
 */
#include "team/equipment/player/EquipmentPlayerInfoUI.h"

#include "cards/PlayerBase.h"
#include "cards/equipment/EquipKinds.h"
#include "cards/equipment/EquipUnit.h"
#include "cards/equipment/SetInfo.h"
#include "cards/equipment/widgets/EquipDetailViewItemUI.h"
#include "cards/equipment/widgets/EquipSetOnOffUI.h"
#include "cards/widgets/AddStatUnitUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/scene/FieldList.h"
#include "team/equipment/player/EquipmentEquipInfoItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipmentPlayerInfoUI)

using PlayerEquipManage::SetInfo;
using PlayerEquipManage::StepType;

/// Whether the slot is marked. While the user picks equipment, the mark is on the slot whose pieces are listed; before
/// that, on the slot whose piece is described beside the card.
static bool IsMarked(const SetInfo& setInfo, int slot) {
  bool isPitcher = setInfo.selPlayer()->isPitcher();
  // Compares only the kind of piece, so an empty slot can be marked too.
  if (setInfo.stepType == StepType::EquipSelect)
    return EquipKind::OfSlot(slot, isPitcher)->filter == setInfo.equipFilterType;
  // `isWornItem` is tested first because `wornEQBase` may be null. The match is by item ID, not by
  // object.
  return setInfo.isWornItem() && setInfo.selPlayer()->GetEquip(slot)->itemID() == setInfo.wornEQBase->itemID();
}

void EquipmentPlayerInfoUI::Describe(Fields& f) {
  FIELDS(goCard, uiPlayerBase, uiAddStatUnits, uiSetOnOff, uiEquipInfoItems, uiDetailViewItem, sprite_Shihouette);
}

void EquipmentPlayerInfoUI::Init() {
  // An item's position in `uiEquipInfoItems` is its slot number, here and in `Apply`. The lambda
  // reads `onClickSlot` at the time of the tap, so the owner may set it after `Init`.
  for (int slot = 0; slot < Count(uiEquipInfoItems); ++slot)
    uiEquipInfoItems[slot]->onClick = {this, [this, slot] { onClickSlot(slot); }};
  uiDetailViewItem->onEquipDetail = {this, [this] { onEquipDetail(); }};
  uiDetailViewItem->onUnEquip = {this, [this] { onUnEquip(); }};
}

void EquipmentPlayerInfoUI::Apply(const SetInfo& setInfo) {
  const Ptr<PlayerBase>& card = setInfo.selPlayer();
  UIUtil::SetActive(goCard, bool(card));
  // Without a card the whole group is hidden and the old contents stay as they are.
  if (!card) return;
  uiPlayerBase->Apply(card);
  UIUtil::SetSprite(sprite_Shihouette, card->isPitcher() ? "TM_Playerpitcher" : "TM_Playerbatter");
  for (int slot = 0; slot < Count(uiEquipInfoItems); ++slot) {
    uiEquipInfoItems[slot]->Apply(*card->GetEquip(slot), slot, card->isPitcher());
    uiEquipInfoItems[slot]->SetSelected(IsMarked(setInfo, slot));
  }
  uiSetOnOff->Apply(card);
  // The stats and the description are never active together: a worn piece that is chosen swaps one
  // for the other.
  uiAddStatUnits->SetActive(!setInfo.isWornItem());
  uiAddStatUnits->Apply(setInfo);
  uiDetailViewItem->SetActive(setInfo.isWornItem());
  if (setInfo.isWornItem()) uiDetailViewItem->Apply(*setInfo.wornEQBase, *card);
}
