/*
 * Reads the expansion rows and finds one by stat and number of open steps.
 */
#include "cards/growth/ManagePotentialExpansionTBL.h"

TABLE(ManagePotentialExpansionTBL)

PotentialExpansionData ManagePotentialExpansionTBL::ReadRow(const Row& row) {
  return {row.Enum<PlayerAddStat>(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Int(5)};
}

const PotentialExpansionData* ManagePotentialExpansionTBL::GetData(PlayerAddStat statKind, int openNum) {
  auto rows = FindRows([&](const auto& data) { return data.statKind == statKind && data.potentialGrade == openNum; });
  // If several rows match, the last one counts; null means that no row fits.
  return rows.empty() ? nullptr : rows.back();
}
