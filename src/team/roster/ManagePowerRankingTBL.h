#pragma once

#include "app/tables/Table.h"
#include "cards/tables/PowerRankingData.h"

/// The bands of team power that earn each grade.
class ManagePowerRankingTBL : public ListTable<ManagePowerRankingTBL, PowerRankingData> {
 public:
  static const PowerRankingData* GetData(PowerRankingType type, PowerRankingGrade grade);
  /// The grade of that power. Above the top band it is that band's; any other power without a band gets `D`.
  static PowerRankingGrade GetGrade(PowerRankingType type, int power);

 private:
  PowerRankingData ReadRow(const Row& row) override;
};
