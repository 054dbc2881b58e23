#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TrainingResetData {
  TrainingPhase phase = TrainingPhase::None;
  int cash = 0;
};

/// What it costs to take back each phase of training.
class ManageTrainingResetTBL : public KeyedTable<ManageTrainingResetTBL, TrainingResetData, &TrainingResetData::phase> {
  TrainingResetData ReadRow(const Row& row) override;
};
