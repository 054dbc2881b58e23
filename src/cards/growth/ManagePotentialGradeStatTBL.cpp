/*
 * Reads the step limits from column 1 and reports a third row.
 */
#include "cards/growth/ManagePotentialGradeStatTBL.h"

TABLE(ManagePotentialGradeStatTBL)

PotentialGradeStatData ManagePotentialGradeStatTBL::ReadRow(const Row& row) {
  if (Rows().size() == 2) Row::Fail(0, "one row too many");
  return {row.Byte(1)};
}
