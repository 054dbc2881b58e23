#pragma once

#include "economy/equipment/EquipType.h"

struct EquipGradeData;
struct ItemTBLData;
struct PlayerEquipData;

/// One piece of equipment that the user owns.
// Partial: only what the login, the main menu and the card screens need.
class EquipBase {
 public:
  EquipBase(int uID, int itemID, int exp, uint8_t transcendCount);

  int itemID() const;
  int equipID() const;
  int equipType() const;
  /// `Max` for an unknown piece.
  EquipType enum_EquipType() const;
  int grade() const;
  bool isEquip() const { return playerUniqueID > 0; }
  bool isValid() const { return itemData && equipData; }

  int uniqueID;
  /// The card that wears it.
  int playerUniqueID = 0;
  Ptr<const ItemTBLData> itemData;
  Ptr<const PlayerEquipData> equipData;
  Ptr<const EquipGradeData> gradeData;
  int expReal;
  uint8_t transcend;
};
