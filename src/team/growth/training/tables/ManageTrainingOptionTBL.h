#pragma once

#include "app/tables/Table.h"

struct ManageTrainingOptionData {
  NESTED_ENUM(Type, int, None, Grade, Count, Max)

  Type optionType = Type::None;
  int tranningGrade = 0, gradeStringID = 0, tranningCount = 0;
};

/// A training can be repeated for a better grade. These are the grades at which that can end, and the numbers of runs.
class ManageTrainingOptionTBL : public ListTable<ManageTrainingOptionTBL, ManageTrainingOptionData> {
 public:
  using Type = ManageTrainingOptionData::Type;

  static auto GetData(Type type) { return FindRows(&ManageTrainingOptionData::optionType, type); }
  /// The text of the last option with that grade as its goal; -1 if there is none.
  static int GetGradeStringID(int grade);

 private:
  ManageTrainingOptionData ReadRow(const Row& row) override;
};
