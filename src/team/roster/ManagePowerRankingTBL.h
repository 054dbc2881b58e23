#pragma once

#include "app/tables/Table.h"
#include "cards/tables/PowerRankingData.h"

/// A team's power says how strong its players are together. These are the ranges of power for each grade.
class ManagePowerRankingTBL : public ListTable<ManagePowerRankingTBL, PowerRankingData> {
 public:
  static const PowerRankingData* GetData(PowerRankingType type, PowerRankingGrade grade);
  /// Returns the grade of that power. A power above all ranges has the grade of the highest one; any other power
  /// outside them has grade `D`.
  static PowerRankingGrade GetGrade(PowerRankingType type, int power);

 private:
  PowerRankingData ReadRow(const Row& row) override;
};
