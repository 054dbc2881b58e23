/*
 * Reads the choices for repeated training and looks up the text of a goal grade.
 */
#include "team/growth/training/tables/ManageTrainingOptionTBL.h"

TABLE(ManageTrainingOptionTBL)

ManageTrainingOptionData ManageTrainingOptionTBL::ReadRow(const Row& row) {
  return {row.Enum<Type>(0), row.Int(1), row.Int(2), row.Int(3)};
}

int ManageTrainingOptionTBL::GetGradeStringID(int grade) {
  // Rows of another type are passed over even if their grade matches.
  auto goals = FindRows([&](const auto& row) { return row.optionType == Type::Grade && row.tranningGrade == grade; });
  return goals.empty() ? -1 : goals.back()->gradeStringID;
}
