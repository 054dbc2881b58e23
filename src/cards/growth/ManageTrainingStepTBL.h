#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TrainingStepData {
  bool isPitcher = false;
  TrainingPhase phase = TrainingPhase::None;
  int nameStrId = 0;
  uint8_t enchant = 0;
  int point = 0;
  std::string iconName;
};

/// The training phases of each role and the enchant level that opens each.
class ManageTrainingStepTBL : public ListTable<ManageTrainingStepTBL, TrainingStepData> {
 public:
  static const TrainingStepData* Find(bool isPitcher, TrainingPhase phase);
  static TrainingPhase GetEnableMaxPhaseByEnchant(int enchant);

 private:
  TrainingStepData ReadRow(const Row& row) override;
};
