#pragma once

#include "economy/equipment/EquipType.h"
#include "economy/equipment/EquipUnit.h"

/// The six pieces that a card wears and the set effects they reach.
class CardEquipment {
 public:
  /// The slot for that kind of piece; -1 if it has none.
  static int ConvertTypeToIndex(EquipType type);
  /// The kind of bonus that raises a stat.
  static AddStatType convertStat(PlayerAddStat stat);
  /// The equipment row behind an item, or null.
  static const PlayerEquipData* GetEquipData(int itemID);

  int count() const { return Count(equips); }
  int equipCount() const;
  /// Null if there is no such slot.
  EquipUnit* GetEquipment(int slotID) { return HasIndex(equips, slotID) ? &equips[slotID] : nullptr; }
  std::vector<EquipUnit*> GetEquipmentList();
  const PlayerEquipData* GetPlayerEquipData(int itemID) const;
  bool IsEmpty(int slotID) const { return !HasIndex(equips, slotID) || !equips[slotID].equipData; }
  /// What the worn pieces' first bonuses add to a stat.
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
  /// Sets a layer to the bonuses of the pieces and of the set effects.
  void RefreshEquipStatus(StatUnit& stat) const;

  std::array<EquipUnit, 6> equips;
  std::vector<SetEquip> setEquips;
  Map<int, int> dicSetCount;

 private:
  bool IsSetPiece(int slotID) const { return HasIndex(equips, slotID) && equips[slotID].isSetEquip(); }
  void AddSetCount(int setID, int pieces);
  void CheckSetEquip();
};
