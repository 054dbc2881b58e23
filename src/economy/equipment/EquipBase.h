#pragma once

#include "economy/equipment/EquipType.h"

struct EquipGradeData;
struct ItemTBLData;
struct PlayerEquipData;

/// One piece of equipment that the user owns.
class EquipBase {
 public:
  // For `Sort`. Ties go to the older piece.
  using Comparer = int(const Ptr<EquipBase>& left, const Ptr<EquipBase>& right);
  static Comparer CompareUniqueID, CompareLatest, CompareGrade, CompareEquipType;
  /// By grade and then by kind.
  static Comparer CompareHigh;
  /// By kind and then by grade.
  static Comparer CompareType;

  EquipBase(int uID, int itemID, int exp, uint8_t transcendCount);
  /// Makes it another item.
  void SetEquipBase(int itemID, int exp, uint8_t transcendCount);

  // Each is 0, false or empty for an unknown item.
  int itemID() const;
  StringId nameID() const;
  std::string gradeIcon() const;
  int equipID() const;
  int equipType() const;
  /// `Max` for an unknown piece.
  EquipType enum_EquipType() const;
  int grade() const;
  std::string gradeName() const;
  bool isTranscendMax() const;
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
  /// The card that wears it.
  int playerUniqueID = 0;
  Ptr<const ItemTBLData> itemData;
  Ptr<const PlayerEquipData> equipData;
  Ptr<const EquipGradeData> gradeData;
  int expReal = 0;
  uint8_t transcend = 0;
};
