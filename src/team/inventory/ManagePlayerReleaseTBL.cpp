/*
 * Loads bands of overall values, each with its return, and finds the band that a value falls into,
 * both ends included.
 */
#include "team/inventory/ManagePlayerReleaseTBL.h"

TABLE(ManagePlayerReleaseTBL)

ManagePlayerReleaseData ManagePlayerReleaseTBL::ReadRow(const Row& row) {
  return {.overallMin = row.Int(0), .overallMax = row.Int(1), .releaseReturn = row.Int(2)};
}

const ManagePlayerReleaseData* ManagePlayerReleaseTBL::GetData(int overall) {
  return FindRow([&](const auto& band) { return band.overallMin <= overall && overall <= band.overallMax; });
}
