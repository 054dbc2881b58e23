/*
 * Keeps the equipment of a card, counts the pieces of each set, and turns both into stat bonuses.
 * `Equip` and `UnEquip` change a slot, correct the counts through `AddSetCount` and rebuild the
 * active set effects with `CheckSetEquip`. Neither touches the card's stats: the caller must run
 * `RefreshEquipStatus` on the equipment layer afterwards.
 */
#include "cards/CardEquipment.h"

#include "cards/StatUnit.h"
#include "cards/equipment/EquipKinds.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/StatUtility.h"

int CardEquipment::ConvertTypeToIndex(EquipType type) {
  const EquipKind* kind = EquipKind::Find(type);
  return kind ? kind->slot : EquipKind::kNoSlot;
}

AddStatType CardEquipment::convertStat(PlayerAddStat stat) { return Manage::Utility::GetAddStatType(stat); }

const PlayerEquipData* CardEquipment::GetEquipData(int itemID) { return Manage::Utility::GetEquipData(itemID); }

int CardEquipment::equipCount() const {
  return std::ranges::count_if(equips, [](const EquipUnit& unit) { return static_cast<bool>(unit.equipData); });
}

// The pointers lead to the card's own slots, not to copies. Changing a piece through them bypasses
// the set counts.
std::vector<EquipUnit*> CardEquipment::GetEquipmentList() {
  std::vector<EquipUnit*> worn;
  for (EquipUnit& unit : equips) {
    if (unit.isEquip()) worn.push_back(&unit);
  }
  return worn;
}

const PlayerEquipData* CardEquipment::GetPlayerEquipData(int itemID) const {
  const EquipUnit* found = FindIf(equips, [&](const EquipUnit& unit) { return unit.itemID() == itemID; });
  return found ? found->equipData.get() : nullptr;
}

// Counts only the first bonus of each worn piece. Further bonuses and set effects are left out, so
// the sum can be lower than what `RefreshEquipStatus` applies.
int CardEquipment::GetStatValue(PlayerAddStat stat) const {
  int sum = 0;
  for (const EquipUnit& unit : equips) {
    if (!unit.isEquip()) continue;
    AddStatData first = AtOrEmpty(unit.equipData->addStat, 0);
    if (first.statType == convertStat(stat)) sum += first.statValue;
  }
  return sum;
}

// The pointer leads into `setEquips` and is invalid after the next successful `Equip` or
// `UnEquip`, which rebuild that list.
const SetEquip* CardEquipment::GetSetEquip(int setID) const {
  return FindIf(setEquips, [&](const SetEquip& effect) { return effect.setID == setID; });
}

bool CardEquipment::Equip(int slotIDx, int itemID) {
  EquipUnit* unit = GetEquipment(slotIDx);
  const PlayerEquipData* data = GetEquipData(itemID);
  // Both lookups come before any change, so a bad slot or item leaves the card as it was.
  if (!unit || !data) return false;
  // The old piece must be counted out before `Set` overwrites its set id. Replacing one piece of a
  // set with another takes the count from 3 to 2 and back to 3.
  AddSetCount(unit->setID(), -1);
  unit->Set(itemID, data);
  AddSetCount(unit->setID(), 1);
  CheckSetEquip();
  return true;
}

int CardEquipment::UnEquip(int slotID) {
  EquipUnit* unit = GetEquipment(slotID);
  if (!unit) return 0;
  // `Reset` clears the slot, so the id to return is saved first. An unknown slot returns 0.
  int equipID = unit->equipID;
  AddSetCount(unit->setID(), -1);
  unit->Reset();
  CheckSetEquip();
  return equipID;
}

void CardEquipment::RefreshEquipStatus(StatUnit& stat) const {
  auto apply = [&](std::span<const AddStatData> bonuses) {
    for (const AddStatData& bonus : bonuses) {
      // `Apply` would log an error for an invalid bonus, so those are passed over quietly here.
      if (bonus.isValid()) bonus.Apply(stat);
    }
  };
  // The layer is rebuilt from nothing, so repeated calls do not add the bonuses twice.
  stat.Reset();
  for (const EquipUnit& unit : equips) {
    if (unit.isEquip()) apply(unit.equipData->addStat);
  }
  for (const SetEquip& effect : setEquips) apply(effect.addStats());
}

void CardEquipment::AddSetCount(int setID, int pieces) {
  // Pieces that belong to no set have no positive set id and are not counted.
  if (setID > 0) dicSetCount[setID] += pieces;
}

// Builds the list anew from the counts, since one piece more or less can change the step a set has
// reached.
void CardEquipment::CheckSetEquip() {
  setEquips.clear();
  for (const auto& [setID, pieces] : dicSetCount) {
    // A set whose pieces were all taken off keeps its entry with a count of 0.
    if (pieces < 1) continue;
    // A set without a step for this number of pieces gives no effect.
    if (auto step = EquipSetTBL::GetSetUnit(setID, pieces)) setEquips.push_back({setID, step});
  }
}
