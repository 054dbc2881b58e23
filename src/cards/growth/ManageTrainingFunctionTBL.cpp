/*
 * Reads the training bonuses and picks the one that a card's results earn.
 */
#include "cards/growth/ManageTrainingFunctionTBL.h"

#include "cards/CardGrowth.h"

TABLE(ManageTrainingFunctionTBL)

ManageTrainingFunctionData ManageTrainingFunctionTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Enum<TrainingGrade>(1), row.Int(2), row.Int(3)};
}

const ManageTrainingFunctionData* ManageTrainingFunctionTBL::GetBonus(int kind, const CardTraining& training) {
  const ManageTrainingFunctionData* bonus = nullptr;
  for (const auto* function : GetKindData(kind)) {
    int count = 0;
    for (int phase = 0; phase < ToInt(TrainingPhase::Max); ++phase)
      count += training.GetGrade(TrainingPhase{phase}) == function->trainingResult;
    // A later row replaces an earlier one, so a kind's better bonuses must come later: with rows
    // for 2 and 4 phases of the same grade, 5 such phases give the second.
    if (count >= function->resultValue) bonus = function;
  }
  return bonus;
}
