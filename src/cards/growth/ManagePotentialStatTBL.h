#pragma once

#include "app/tables/Table.h"

struct PotentialStatData {
  /// The chance as it is shown: "35%".
  std::string rateText() const;

  uint8_t step = 0;
  int itemTID = 0, itemCount = 0, rate = 0;
  uint8_t addStatValue = 0;
  /// The gain of all steps up to and including this one.
  int totalAddStats = 0;
};

/// The potential of a stat grows in steps. This is the cost, chance and gain of each.
class ManagePotentialStatTBL : public KeyedTable<ManagePotentialStatTBL, PotentialStatData, &PotentialStatData::step> {
 public:
  static int STEP_MAX() { return Rows().empty() ? 0 : std::ranges::max(Rows(), {}, &PotentialStatData::step).step; }

 private:
  PotentialStatData ReadRow(const Row& row) override;
};
