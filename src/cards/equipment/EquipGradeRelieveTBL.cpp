#include "cards/equipment/EquipGradeRelieveTBL.h"

TABLE(EquipGradeRelieveTBL)

EquipGradeRelieveData EquipGradeRelieveTBL::ReadRow(const Row& row) {
  using enum EquipGradeRelieveData::CostType;
  return {.gradeNo = row.Int(0),
          .gradeRelieveCostType = row.Byte(1) == ToInt(Gold) ? Gold : Cash,
          .gradeRelieveCostValue = row.Int(2)};
}
