#include "team/growth/training/ManageTrainingFunctionTBL.h"

TABLE(ManageTrainingFunctionTBL)

ManageTrainingFunctionData ManageTrainingFunctionTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Enum<TrainingGrade>(1), row.Int(2), row.Int(3)};
}
