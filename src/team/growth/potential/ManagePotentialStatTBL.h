#pragma once

#include "app/tables/Table.h"

struct PotentialStatData {
  uint8_t step = 0;
  int itemTID = 0, itemCount = 0, rate = 0;
  uint8_t addStatValue = 0;
  /// Of all steps up to and including this one.
  int totalAddStats = 0;
};

/// The cost, chance and gain of each step of a stat's potential.
class ManagePotentialStatTBL : public KeyedTable<ManagePotentialStatTBL, PotentialStatData, &PotentialStatData::step> {
  PotentialStatData ReadRow(const Row& row) override;
};
