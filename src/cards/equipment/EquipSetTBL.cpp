#include "cards/equipment/EquipSetTBL.h"

#include "cards/AddStatCells.h"

TABLE(EquipSetTBL)

static std::vector<EquipSetUnit> ReadSteps(const Row& row) {
  std::vector<EquipSetUnit> steps;
  std::vector<AddStatData> reached;
  for (int cell : {4, 8}) {
    reached.push_back(ReadAddStats(row, cell + 1, 1).front());
    steps.push_back({row.Int(cell), reached.back(), reached, row.Bool(cell + 3)});
  }
  return steps;
}

EquipSetData EquipSetTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0),
          .equipType = row.Int(1),
          .equupGrade = row.Int(2),
          .nameNO = row.StringId(3),
          .setDatas = ReadSteps(row),
          .descNO = row.StringId(12),
          .equipSetSprite = row.Text(13)};
}

Ptr<const EquipSetUnit> EquipSetTBL::GetSetUnit(int uID, int count) {
  Ptr<const EquipSetData> set = Keep(GetData(uID));
  if (!set) return nullptr;
  for (auto step = set->setDatas.rbegin(); step != set->setDatas.rend(); ++step) {
    if (step->setCount <= count) return std::shared_ptr<const EquipSetUnit>(set.shared(), &*step);
  }
  return nullptr;
}
