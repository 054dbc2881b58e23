#pragma once

#include "app/tables/Table.h"
#include "cards/tables/PowerRankingData.h"

/// The bands of team power that earn each grade.
// Partial: only the columns and look-ups that are read so far.
class ManagePowerRankingTBL : public ListTable<ManagePowerRankingTBL, PowerRankingData> {
 public:
  static const PowerRankingData* GetData(PowerRankingType type, PowerRankingGrade grade);
  /// `D` outside every band.
  static PowerRankingGrade GetGrade(PowerRankingType type, int power);

 private:
  PowerRankingData ReadRow(const Row& row) override;
};
