#pragma once

#include "cards/AddStatData.h"
#include "user/items/ItemUnit.h"

struct EquipSetData;
struct EquipSetUnit;
struct PlayerEquipData;

/// One equipment slot of a card.
class EquipUnit {
 public:
  /// Empties the slot if `data` is null.
  void Set(int itemID, const PlayerEquipData* data);
  void Reset() { *this = {}; }

  int setID() const;
  int itemID() const { return itemUnit.itemID; }
  bool isEquip() const { return equipData && itemUnit.isValid(); }
  bool isSetEquip() const { return static_cast<bool>(setData); }

  int uniqueID = 0, equipID = 0;
  Ptr<const PlayerEquipData> equipData;
  ItemUnitEx itemUnit;
  Ptr<const EquipSetData> setData;
};

/// A set of equipment has steps: the more of its pieces a card wears, the higher the step and its bonuses. This is the
/// highest step that a card has reached in one set.
struct SetEquip {
  bool isValid() const { return static_cast<bool>(setUnitData); }
  bool isEffect() const;
  std::span<const AddStatData> addStats() const;

  int setID = 0;
  Ptr<const EquipSetUnit> setUnitData;
};
