/*
 * Reads the training phases and finds them by role and phase or by enchant level.
 */
#include "cards/growth/ManageTrainingStepTBL.h"

TABLE(ManageTrainingStepTBL)

TrainingStepData ManageTrainingStepTBL::ReadRow(const Row& row) {
  return {row.Byte(0) == 1, row.Enum<TrainingPhase>(1), row.Int(2), row.Byte(3), row.Int(4), row.Text(5)};
}

const TrainingStepData* ManageTrainingStepTBL::Find(bool isPitcher, TrainingPhase phase) {
  return FindRow([&](const auto& step) { return step.isPitcher == isPitcher && step.phase == phase; });
}

TrainingPhase ManageTrainingStepTBL::GetEnableMaxPhaseByEnchant(int enchant) {
  // Level 0 gives no phase, even if a row holds 0 as its level. The first row with the level
  // answers, whatever its role.
  const auto* step = enchant > 0 ? FindRow(&TrainingStepData::enchant, enchant) : nullptr;
  return step ? step->phase : TrainingPhase::None;
}
