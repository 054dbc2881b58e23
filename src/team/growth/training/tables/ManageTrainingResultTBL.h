#pragma once

#include "app/tables/Table.h"
#include "cards/growth/UpgradeUtility.h"

struct TrainingResultData {
  int GetStat(TrainingStat stat) const { return AtOrEmpty(stats, stat); }

  bool isPitcher = false;
  TrainingPhase phase = TrainingPhase::None;
  TrainingGrade grade = TrainingGrade::None;
  /// The weight of this grade among the four of its phase; only the server uses it.
  int chance = 0;
  std::array<int, ToInt(TrainingStat::Max)> stats{};
};

/// What each grade of each training phase adds.
class ManageTrainingResultTBL : public ListTable<ManageTrainingResultTBL, TrainingResultData> {
 public:
  static const TrainingResultData* Find(bool isPitcher, TrainingPhase phase, TrainingGrade grade);

 private:
  TrainingResultData ReadRow(const Row& row) override;
};
