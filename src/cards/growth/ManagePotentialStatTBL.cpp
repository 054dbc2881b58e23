/*
 * Reads the steps of potential and formats their chances.
 */
#include "cards/growth/ManagePotentialStatTBL.h"

#include "cards/growth/UpgradeUtility.h"

TABLE(ManagePotentialStatTBL)

std::string PotentialStatData::rateText() const {
  return Format("{0:0}%", 100.0 * rate / TeamManage::Upgrade::Utility::BASE_PERCENTILE);
}

PotentialStatData ManagePotentialStatTBL::ReadRow(const Row& row) {
  // Each total builds on the row before, so the rows must be in step order: gains of 1, 2 and 3
  // give totals of 1, 3 and 6.
  int before = Rows().empty() ? 0 : Rows().back().totalAddStats;
  return {row.Byte(0), row.Int(1), row.Int(2), row.Int(3), row.Byte(4), before + row.Byte(4)};
}
