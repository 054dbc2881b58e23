#pragma once

#include "app/tables/Table.h"

struct ManageTrainingOptionData {
  NESTED_ENUM(Type, int, None, Grade, Count, Max)

  Type optionType = Type::None;
  int tranningGrade = 0, gradeStringID = 0, tranningCount = 0;
};

/// The game can repeat a training by itself for a better grade. The user chooses the grade at which it stops, and how
/// often it trains at most; these are the choices.
class ManageTrainingOptionTBL : public ListTable<ManageTrainingOptionTBL, ManageTrainingOptionData> {
 public:
  using Type = ManageTrainingOptionData::Type;

  static auto GetData(Type type) { return FindRows(&ManageTrainingOptionData::optionType, type); }
  /// The text of the last option with that grade as its goal; -1 if there is none.
  static int GetGradeStringID(int grade);

 private:
  ManageTrainingOptionData ReadRow(const Row& row) override;
};
