#pragma once

#include "cards/equipment/EquipType.h"
#include "cards/equipment/EquipUnit.h"

/// The equipment in a card's six slots, and the set effects: extra bonuses for wearing several pieces of one set.
class CardEquipment {
 public:
  /// The slot for that kind of equipment; -1 if it has none.
  static int ConvertTypeToIndex(EquipType type);
  /// The kind of bonus that raises a stat.
  static AddStatType convertStat(PlayerAddStat stat);
  /// The item's row in `EquipListTBL`; null if it isn't a piece of equipment.
  static const PlayerEquipData* GetEquipData(int itemID);

  int count() const { return Count(equips); }
  int equipCount() const;
  /// Null if there is no such slot.
  EquipUnit* GetEquipment(int slotID) { return HasIndex(equips, slotID) ? &equips[slotID] : nullptr; }
  std::vector<EquipUnit*> GetEquipmentList();
  const PlayerEquipData* GetPlayerEquipData(int itemID) const;
  bool IsEmpty(int slotID) const { return !HasIndex(equips, slotID) || !equips[slotID].equipData; }
  /// What the equipment adds to a stat. Only the first bonus of each piece counts.
  int GetStatValue(PlayerAddStat stat) const;

  /// The number of set effects reached.
  int GetSetCount() const { return Count(setEquips); }
  /// The number of worn pieces of a set.
  int GetSetCount(int setID) const { return dicSetCount.Get(setID); }
  const SetEquip* GetSetEquip(int setID) const;
  // Whether the piece in the slot belongs to any set.
  bool IsSetEquip(PitcherEquipType slot) const { return IsSetPiece(ToInt(slot)); }
  bool IsSetEquip(BatterEquipType slot) const { return IsSetPiece(ToInt(slot)); }
  bool IsSetEquip(EquipType type) const { return IsSetPiece(ConvertTypeToIndex(type)); }

  // These don't update the card's stats; `PlayerBase::OnEquip` and `OnUnEquip` do.
  bool Equip(int slotIDx, int itemID);
  int UnEquip(int slotID);
  /// Sets `stat` to the sum of all bonuses of the equipment and of its set effects.
  void RefreshEquipStatus(StatUnit& stat) const;

  std::array<EquipUnit, 6> equips;
  std::vector<SetEquip> setEquips;
  Map<int, int> dicSetCount;

 private:
  bool IsSetPiece(int slotID) const { return HasIndex(equips, slotID) && equips[slotID].isSetEquip(); }
  void AddSetCount(int setID, int pieces);
  void CheckSetEquip();
};
