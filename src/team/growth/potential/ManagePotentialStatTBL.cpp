/*
 * Reads the steps of a stat's potential and adds up their gains row by row.
 */
#include "team/growth/potential/ManagePotentialStatTBL.h"

TABLE(ManagePotentialStatTBL)

PotentialStatData ManagePotentialStatTBL::ReadRow(const Row& row) {
  int before = Rows().empty() ? 0 : Rows().back().totalAddStats;
  return {row.Byte(0), row.Int(1), row.Int(2), row.Int(3), row.Byte(4), before + row.Byte(4)};
}
