#include "economy/equipment/EquipBase.h"

#include "economy/equipment/EquipGradeTBL.h"
#include "economy/equipment/EquipListTBL.h"
#include "economy/items/ItemTBL.h"

EquipBase::EquipBase(int uID, int itemID, int exp, uint8_t transcendCount)
    : uniqueID(uID), itemData(ItemTBL::Keep(ItemTBL::GetData(itemID))), expReal(exp), transcend(transcendCount) {
  if (itemData) equipData = EquipListTBL::Keep(EquipListTBL::GetData(itemData->itemEffectValue));
  if (equipData) gradeData = EquipGradeTBL::Keep(EquipGradeTBL::GetData(equipData->grade));
}

int EquipBase::itemID() const { return itemData ? itemData->uID : 0; }

int EquipBase::equipID() const { return equipData ? equipData->uniqueID : 0; }

int EquipBase::equipType() const { return equipData ? equipData->equipType : 0; }

EquipType EquipBase::enum_EquipType() const { return equipData ? equipData->enum_EquipType() : EquipType::Max; }

int EquipBase::grade() const { return equipData ? equipData->grade : 0; }
