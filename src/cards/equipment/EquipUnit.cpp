#include "cards/equipment/EquipUnit.h"

#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipSetTBL.h"

void EquipUnit::Set(int itemID, const PlayerEquipData* data) {
  if (!data) return Reset();
  equipID = data->uniqueID;
  equipData = EquipListTBL::Keep(data);
  itemUnit = ItemUnitEx(itemID, 1);
  setData = EquipSetTBL::Keep(data->isSetEquip() ? EquipSetTBL::GetData(data->setID) : nullptr);
}

int EquipUnit::setID() const { return setData ? setData->uID : 0; }

bool SetEquip::isEffect() const { return setUnitData && setUnitData->isEffect; }

std::span<const AddStatData> SetEquip::addStats() const {
  if (!setUnitData) return {};
  return setUnitData->accAddStats;
}
