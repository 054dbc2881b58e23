#pragma once

#include "app/tables/Table.h"

struct PotentialGradeStatData {
  uint8_t slotMax = 0;
};

/// How many steps of potential each stat has, whether they are open or not. The first row is for pitchers, the second
/// for batters.
class ManagePotentialGradeStatTBL : public ListTable<ManagePotentialGradeStatTBL, PotentialGradeStatData> {
 public:
  static uint8_t GetSlotMax(bool isPitcher) { return AtOrEmpty(Rows(), isPitcher ? 0 : 1).slotMax; }

 private:
  PotentialGradeStatData ReadRow(const Row& row) override;
};
