#pragma once

#include "cards/PlayerEnums.h"

/// A training can be repeated until it has reached a certain grade. This is how far such a series has come after one of
/// its runs.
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
