#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TrainingTransferData {
  TrainingPhase trainingStep = TrainingPhase::None;
  int possibleMin = 0, possibleMax = 0;
  int itemID = 0, itemAmount = 0, diaAmount = 0;
};

/// What it costs to pass each phase of training down to another card: a number of items or, if the user has too few of
/// them, diamonds.
class ManageTrainingTransferTBL : public ListTable<ManageTrainingTransferTBL, TrainingTransferData> {
 public:
  static const TrainingTransferData* Find(TrainingPhase step) {
    return FindRow(&TrainingTransferData::trainingStep, step);
  }

 private:
  TrainingTransferData ReadRow(const Row& row) override;
};
