#pragma once

#include "cards/equipment/EquipType.h"

struct ItemTBLData;
struct PlayerEquipData;

/// One piece of equipment that the user owns.
class EquipBase {
 public:
  // Comparers for `Sort`.
  static int CompareLatest(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right);
  /// Compares by grade, kind and age.
  static int CompareHigh(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right);

  EquipBase(int uID, int itemID, int exp, uint8_t transcendCount);

  // For an unknown item, these return 0, false or empty, and `enum_EquipType` returns `Max`.
  int itemID() const;
  StringId nameID() const;
  std::string gradeIcon() const;
  int equipID() const;
  int equipType() const;
  EquipType enum_EquipType() const;
  int grade() const;
  int setID() const;
  bool isSetEquip() const { return setID() > 0; }
  bool isAwakeningEquip() const;
  bool isPitcher() const;
  bool isBatter() const;

  bool isEquip() const { return playerUniqueID > 0; }
  bool isEQData() const { return static_cast<bool>(equipData); }
  bool isValid() const { return itemData && equipData; }
  bool IsEqual(const EquipBase& item) const { return uniqueID == item.uniqueID && itemID() == item.itemID(); }

  int uniqueID;
  /// The unique id of the card that wears the piece; 0 for a spare one.
  int playerUniqueID = 0;
  Ptr<const ItemTBLData> itemData;
  Ptr<const PlayerEquipData> equipData;
  int expReal = 0;
  uint8_t transcend = 0;
};
