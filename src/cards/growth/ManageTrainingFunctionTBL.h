#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

class CardTraining;

struct ManageTrainingFunctionData {
  int kind = 0;
  TrainingGrade trainingResult = TrainingGrade::None;
  /// How many phases must have that grade.
  int resultValue = 0;
  int addValue = 0;
};

/// The bonus to all stats that some card kinds get for enough good training results.
class ManageTrainingFunctionTBL : public ListTable<ManageTrainingFunctionTBL, ManageTrainingFunctionData> {
 public:
  static auto GetKindData(int kind) { return FindRows(&ManageTrainingFunctionData::kind, kind); }
  static bool IsContainsKindData(int kind) { return FindRow(&ManageTrainingFunctionData::kind, kind); }
  /// The last row of the kind whose condition these phases meet; null if there is none.
  static const ManageTrainingFunctionData* GetBonus(int kind, const CardTraining& training);

 private:
  ManageTrainingFunctionData ReadRow(const Row& row) override;
};
