#include "cards/equipment/EquipGradeTBL.h"

TABLE(EquipGradeTBL)

EquipGradeData EquipGradeTBL::ReadRow(const Row& row) {
  return {.gradeNo = row.Int(0), .gradeName = row.Text(1), .gradeIcon = row.Text(2), .gradeEquipNext = row.Byte(3)};
}
