/*
 * Reads the equipment rows and answers searches over them. Rows are found by kind, grade and
 * bonus, by set, or by whether a piece fits a slot, for which EquipKind translates the row's type
 * into a slot number.
 */
#include "economy/equipment/EquipListTBL.h"

#include "cards/AddStatCells.h"
#include "economy/equipment/EquipKinds.h"

TABLE(EquipListTBL)

PlayerEquipData EquipListTBL::ReadRow(const Row& row) {
  // Cell 1 is not read. The three bonuses start at cell 12, and the single cells resume at 18.
  return {.uniqueID = row.Int(0),
          .equipType = row.Int(2),
          .grade = row.Int(3),
          .position = row.Int(4),
          .isAwakening = row.Int(5) > 0,
          .showing = row.Int(6),
          .AIshowing = row.Int(7),
          .partsItemLeft = row.Int(8),
          .partsItemRight = row.Int(9),
          .partsItemLeft_Guard = row.Int(10),
          .partsItemRight_Guard = row.Int(11),
          .addStat = ReadAddStats(row, 12, 3),
          .transcendItemID = row.Int(18),
          .setID = row.Int(19)};
}

std::vector<const PlayerEquipData*> EquipListTBL::GetDataList(int equipType, int grade, AddStatType statType) {
  return FindRows([&](const PlayerEquipData& row) {
    // One matching bonus among the row's several is enough.
    return row.equipType == equipType && row.grade == grade &&
           FindIf(row.addStat, [&](const AddStatData& bonus) { return bonus.statType == statType; });
  });
}

bool EquipListTBL::IsMatchType(int slot, int equipUID) {
  const PlayerEquipData* row = GetData(equipUID);
  const EquipKind* kind = row ? EquipKind::Find(row->enum_EquipType()) : nullptr;
  // The last test matters for a kind without a slot: its slot of -1 would otherwise match a caller
  // that passes -1. An unknown piece matches nothing.
  return kind && kind->slot == slot && slot != EquipKind::kNoSlot;
}

// Gives the ids of equipment rows, not of items; the list is empty if no row carries that set.
std::vector<int> EquipListTBL::GetData_SetItemList(int setItemUID) {
  std::vector<int> pieces;
  for (const PlayerEquipData* row : FindRows(&PlayerEquipData::setID, setItemUID)) pieces.push_back(row->uniqueID);
  return pieces;
}
