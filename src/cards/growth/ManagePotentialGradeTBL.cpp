/*
 * Reads the potential grades and looks them up. Ordinary rows must not repeat a grade, but a
 * special row may, since it only names a lowest grade.
 */
#include "cards/growth/ManagePotentialGradeTBL.h"

TABLE(ManagePotentialGradeTBL)

PotentialGradeData ManagePotentialGradeTBL::ReadRow(const Row& row) {
  PotentialGradeData data{row.Int(0) > 0, row.Enum<PotentialGrade>(1), row.Text(2), row.Int(3), row.Byte(4)};
  if (!data.isSpecial && GetData(data.grade)) Row::Fail(1, "repeated grade");
  return data;
}

const PotentialGradeData* ManagePotentialGradeTBL::GetData(PotentialGrade grade) {
  // Special rows are passed over, so the result is the grade's ordinary row.
  return FindRow([&](const auto& data) { return !data.isSpecial && data.grade == grade; });
}

PotentialGrade ManagePotentialGradeTBL::GetSpecialDefaultGrade() {
  const auto* special = FindRow(&PotentialGradeData::isSpecial, true);
  return special ? special->grade : PotentialGrade::None;
}
