#include "cards/equipment/EquipBase.h"

#include "cards/equipment/EquipListTBL.h"
#include "user/items/ItemTBL.h"

EquipBase::EquipBase(int uID, int itemID, int exp, uint8_t transcendCount)
    : uniqueID(uID), expReal(exp), transcend(transcendCount) {
  itemData = ItemTBL::Keep(ItemTBL::GetData(itemID));
  equipData = itemData ? EquipListTBL::Keep(EquipListTBL::GetData(itemData->itemEffectValue)) : nullptr;
}

int EquipBase::itemID() const { return itemData ? itemData->uID : 0; }

StringId EquipBase::nameID() const { return itemData ? itemData->itemName : StringId{}; }

std::string EquipBase::gradeIcon() const { return itemData ? itemData->equipGradeIamage : ""; }

int EquipBase::equipID() const { return equipData ? equipData->uniqueID : 0; }

int EquipBase::equipType() const { return equipData ? equipData->equipType : 0; }

EquipType EquipBase::enum_EquipType() const { return equipData ? equipData->enum_EquipType() : EquipType::Max; }

int EquipBase::grade() const { return equipData ? equipData->grade : 0; }

int EquipBase::setID() const { return equipData && equipData->isSetEquip() ? equipData->setID : 0; }

bool EquipBase::isAwakeningEquip() const { return equipData && equipData->isAwakening; }

bool EquipBase::isPitcher() const { return equipData && equipData->isPitcher(); }

bool EquipBase::isBatter() const { return equipData && equipData->isBatter(); }

int EquipBase::CompareLatest(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  return Compare(right->uniqueID, left->uniqueID);
}

int EquipBase::CompareHigh(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  return Compare(std::tuple(-left->grade(), left->equipType(), left->uniqueID),
                 std::tuple(-right->grade(), right->equipType(), right->uniqueID));
}
