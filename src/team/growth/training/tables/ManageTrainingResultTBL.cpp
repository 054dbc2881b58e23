/*
 * Reads what each training grade adds, with separate rows for pitchers and other players.
 */
#include "team/growth/training/tables/ManageTrainingResultTBL.h"

TABLE(ManageTrainingResultTBL)

TrainingResultData ManageTrainingResultTBL::ReadRow(const Row& row) {
  // Just a 1 in the first column marks a pitcher's row.
  return {row.Byte(0) == 1, row.Enum<TrainingPhase>(1), row.Enum<TrainingGrade>(2), row.Int(3),
          row.Ints<ToInt(TrainingStat::Max)>(13)};
}

const TrainingResultData* ManageTrainingResultTBL::Find(bool isPitcher, TrainingPhase phase, TrainingGrade grade) {
  return FindRow(
      [&](const auto& row) { return row.isPitcher == isPitcher && row.phase == phase && row.grade == grade; });
}
