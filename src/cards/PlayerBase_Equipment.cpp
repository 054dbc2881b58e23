/*
 * Passes equipment calls on to the card's CardEquipment and keeps the equip stat layer in step
 * with it. Overloads that take an EquipType turn it into a slot index first, so each change runs
 * through the slot versions of OnEquip and OnUnEquip.
 */
#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"

int PlayerBase::equipCount() const { return equipment->equipCount(); }

int PlayerBase::equipSlotCount() const { return equipment->count(); }

EquipUnit* PlayerBase::GetEquip(int slotIDx) const { return equipment->GetEquipment(slotIDx); }

EquipUnit* PlayerBase::GetEquip(EquipType type) const { return GetEquip(CardEquipment::ConvertTypeToIndex(type)); }

bool PlayerBase::OnEquip(int slotIDx, int itemID) {
  // If the item can't be put on, the stat layer is left alone.
  if (!equipment->Equip(slotIDx, itemID)) return false;
  equipment->RefreshEquipStatus(equipStatus());
  return true;
}

bool PlayerBase::OnEquip(EquipType type, int itemID) {
  return OnEquip(CardEquipment::ConvertTypeToIndex(type), itemID);
}

int PlayerBase::OnUnEquip(int slotIDx) {
  int equipID = equipment->UnEquip(slotIDx);
  // An id of 0 means that nothing was taken off, so the stats need no refresh.
  if (equipID > 0) equipment->RefreshEquipStatus(equipStatus());
  return equipID;
}

int PlayerBase::OnUnEquip(EquipType type) { return OnUnEquip(CardEquipment::ConvertTypeToIndex(type)); }

bool PlayerBase::IsEmptySlot(int slotIDx) const { return equipment->IsEmpty(slotIDx); }

std::vector<EquipUnit*> PlayerBase::GetEquipList() const { return equipment->GetEquipmentList(); }

const PlayerEquipData* PlayerBase::GetPlayerEquipData(int itemID) const {
  return equipment->GetPlayerEquipData(itemID);
}
