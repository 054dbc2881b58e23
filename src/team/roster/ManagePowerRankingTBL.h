#pragma once

#include "app/tables/Table.h"
#include "cards/tables/PowerRankingData.h"

/// The bands of team power that earn each grade.
class ManagePowerRankingTBL : public ListTable<ManagePowerRankingTBL, PowerRankingData> {
 public:
  static const PowerRankingData* GetData(PowerRankingType type, PowerRankingGrade grade);
  /// The grade of that power: above the top band it is that band's, and otherwise without a band it is `D`.
  static PowerRankingGrade GetGrade(PowerRankingType type, int power);

 private:
  PowerRankingData ReadRow(const Row& row) override;
};
