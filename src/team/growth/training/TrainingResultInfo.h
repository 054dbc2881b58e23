#pragma once

#include "cards/PlayerEnums.h"

/// Where a series of trainings stands after one of them.
struct TrainingResultInfo {
  bool completeTarget() const { return currGrade >= targetGrade; }
  bool completeTraining() const { return completeCount >= selectCount; }
  bool isTraining() const { return completeCount > 0; }
  bool isEnd() const { return (isTraining() && completeTraining()) || completeTarget(); }
  int selectIdx() const { return selectCount - 1; }
  int resultIdx() const { return completeCount - 1; }

  int selectCount = 0, completeCount = 0;
  TrainingGrade targetGrade = TrainingGrade::None, currGrade = TrainingGrade::None;
  std::vector<TrainingGrade> trainingResults;
};
