/*
 * Joins a user's piece to its table rows and offers orderings for lists of pieces. SetEquipBase
 * follows a chain from item to equipment to grade, and the getters read whichever link they need,
 * with a fallback where it is null. The comparers build on those getters, so a piece with unknown
 * rows still sorts, as grade 0 or type 0.
 */
#include "economy/equipment/EquipBase.h"

#include "economy/equipment/EquipGradeTBL.h"
#include "economy/equipment/EquipListTBL.h"
#include "economy/items/ItemTBL.h"

EquipBase::EquipBase(int uID, int itemID, int exp, uint8_t transcendCount) : uniqueID(uID) {
  SetEquipBase(itemID, exp, transcendCount);
}

// Replaces the rows, experience and transcend count, but leaves uniqueID and playerUniqueID alone,
// so the piece keeps its identity and its wearer.
void EquipBase::SetEquipBase(int itemID, int exp, uint8_t transcendCount) {
  itemData = ItemTBL::Keep(ItemTBL::GetData(itemID));
  // The item's effect value is the key into the equipment table. A missing row makes this link and
  // the next one null, so a non-null gradeData means that the other two are set as well.
  equipData = itemData ? EquipListTBL::Keep(EquipListTBL::GetData(itemData->itemEffectValue)) : nullptr;
  gradeData = equipData ? EquipGradeTBL::Keep(EquipGradeTBL::GetData(equipData->grade)) : nullptr;
  expReal = exp;
  transcend = transcendCount;
}

int EquipBase::itemID() const { return itemData ? itemData->uID : 0; }

StringId EquipBase::nameID() const { return itemData ? itemData->itemName : StringId{}; }

std::string EquipBase::gradeIcon() const { return itemData ? itemData->equipGradeIamage : ""; }

int EquipBase::equipID() const { return equipData ? equipData->uniqueID : 0; }

int EquipBase::equipType() const { return equipData ? equipData->equipType : 0; }

EquipType EquipBase::enum_EquipType() const { return equipData ? equipData->enum_EquipType() : EquipType::Max; }

int EquipBase::grade() const { return equipData ? equipData->grade : 0; }

std::string EquipBase::gradeName() const { return gradeData ? gradeData->gradeName : ""; }

// A grade with no next grade is the last one. A piece without a grade row does not count as being
// at the maximum.
bool EquipBase::isTranscendMax() const { return gradeData && gradeData->gradeEquipNext == 0; }

// Gives the set only when the row says that it belongs to one; isSetEquip in the header relies on
// the 0 for all other pieces.
int EquipBase::setID() const { return equipData && equipData->isSetEquip() ? equipData->setID : 0; }

bool EquipBase::isAwakeningEquip() const { return equipData && equipData->isAwakening; }

bool EquipBase::isPitcher() const { return equipData && equipData->isPitcher(); }

bool EquipBase::isBatter() const { return equipData && equipData->isBatter(); }

// Like the other comparers, this dereferences both pointers, so a list must hold no null pieces
// when it is sorted.
int EquipBase::CompareUniqueID(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  return Compare(left->uniqueID, right->uniqueID);
}

int EquipBase::CompareLatest(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  // Swapping the arguments reverses the order: the higher id comes first.
  return CompareUniqueID(right, left);
}

int EquipBase::CompareGrade(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  return Compare(right->grade(), left->grade());
}

int EquipBase::CompareEquipType(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  return Compare(left->equipType(), right->equipType());
}

int EquipBase::CompareHigh(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  // Grades are negated to put high ones first while type and id still ascend. A piece of grade 5,
  // type 2 gives (-5, 2, id) and goes before one of grade 4, type 1 with (-4, 1, id), because type
  // is compared only when the grades are equal.
  return Compare(std::tuple(-left->grade(), left->equipType(), left->uniqueID),
                 std::tuple(-right->grade(), right->equipType(), right->uniqueID));
}

int EquipBase::CompareType(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right) {
  return Compare(std::tuple(left->equipType(), -left->grade(), left->uniqueID),
                 std::tuple(right->equipType(), -right->grade(), right->uniqueID));
}
