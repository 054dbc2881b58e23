#pragma once

#include "app/tables/Table.h"
#include "cards/AddStatData.h"
#include "cards/equipment/EquipType.h"

struct PlayerEquipData {
  bool isBatter() const { return equipType >= 10 && equipType <= 19; }
  bool isPitcher() const { return equipType >= 20 && equipType <= 29; }
  EquipType enum_EquipType() const { return static_cast<EquipType>(equipType); }
  bool isSetEquip() const { return setID > 0; }

  int uniqueID, equipType, grade, position;
  bool isAwakening;
  int showing, AIshowing, partsItemLeft, partsItemRight;
  int partsItemLeft_Guard, partsItemRight_Guard;
  std::vector<AddStatData> addStat;
  int transcendItemID, setID;
};

/// What each piece of equipment is: its kind, grade, bonuses and set.
class EquipListTBL : public KeyedTable<EquipListTBL, PlayerEquipData, &PlayerEquipData::uniqueID> {
  PlayerEquipData ReadRow(const Row& row) override;
};
