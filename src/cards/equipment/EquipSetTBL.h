#pragma once

#include "app/tables/Table.h"
#include "cards/AddStatData.h"

/// One step of a set of equipment: the bonuses that a card gets for wearing `setCount` pieces of the set.
struct EquipSetUnit {
  int setCount;
  AddStatData addStats;
  /// The bonuses of this step and of those below it.
  std::vector<AddStatData> accAddStats;
  bool isEffect;
};

struct EquipSetData {
  int uID, equipType, equupGrade;
  StringId nameNO;
  std::vector<EquipSetUnit> setDatas;
  StringId descNO;
  std::string equipSetSprite;
};

/// The sets of equipment, each with two steps of bonuses.
class EquipSetTBL : public KeyedTable<EquipSetTBL, EquipSetData, &EquipSetData::uID> {
 public:
  /// The highest step that `count` worn pieces reach; null if they reach none.
  static Ptr<const EquipSetUnit> GetSetUnit(int uID, int count);

 private:
  EquipSetData ReadRow(const Row& row) override;
};
