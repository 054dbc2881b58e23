/*
 * Makes the changes from an answer on the card in `player` and keeps what they replaced or used
 * up. `player` must be set beforehand, since the methods that change the card don't check it.
 */
#include "cards/CardResults.h"

#include "cards/PlayerBase.h"
#include "cards/equipment/EquipBase.h"
#include "user/items/ItemData.h"

namespace Net {

// `std::exchange` stores the new id and returns the former one: going from skill 3 to 5 leaves 3
// in `oldSkill`.
void PlayerSkillResultInfo::SetSkill(int skillID) { oldSkill = std::exchange(player->skillUID, skillID); }

void PlayerPlayStyleResultInfo::SetPlayStyle(uint8_t playStyle) {
  oldPlayStyle = ToInt(std::exchange(player->playStyle, static_cast<PlayStyle>(playStyle)));
}

void PlayerRecordInfo::SetRecord(Ptr<IRecord> season, Ptr<IRecord> action, Ptr<IRecord> simul) {
  seasonRecord = std::move(season);
  actionRecord = std::move(action);
  simulRecord = std::move(simul);
}

void PlayerEquipResultInfo::OnEquip(int itemType, const Ptr<EquipBase>& eqBase) {
  if (eqBase) player->OnEquip(static_cast<EquipType>(itemType), eqBase->itemID());
}

// The type alone decides what is taken off; `itemID` is just noted for the caller.
void PlayerEquipResultInfo::UnEquip(int itemType, int itemID) {
  player->OnUnEquip(static_cast<EquipType>(itemType));
  lstUnequipItemID.push_back(itemID);
}

void PlayerEquipResultInfo::SetEquipItem(int itemType, const Ptr<ItemData>& itemData) {
  if (!itemData) return;
  player->OnEquip(static_cast<EquipType>(itemType), itemData->nItemID);
  useItem = UseItemInfo{itemData, 1};
}

}  // namespace Net
