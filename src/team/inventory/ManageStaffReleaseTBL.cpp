/*
 * Loads bands of staff grades and finds the one for a given grade; a grade equal to either end
 * belongs to it.
 */
#include "team/inventory/ManageStaffReleaseTBL.h"

TABLE(ManageStaffReleaseTBL)

ManageStaffReleaseData ManageStaffReleaseTBL::ReadRow(const Row& row) {
  return {.gradeMin = row.Int(0), .gradeMax = row.Int(1), .releaseReturn = row.Int(2)};
}

const ManageStaffReleaseData* ManageStaffReleaseTBL::GetData(int grade) {
  return FindRow([&](const auto& band) { return band.gradeMin <= grade && grade <= band.gradeMax; });
}
