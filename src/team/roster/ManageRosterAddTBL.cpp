/*
 * Reads a roster's id and its two prices from one row.
 */
#include "team/roster/ManageRosterAddTBL.h"

TABLE(ManageRosterAddTBL)

ManageRosterAddData ManageRosterAddTBL::ReadRow(const Row& row) {
  return {.rosterId = row.Int(0), .rosterAddMoney = row.Int(1), .rosterAddCash = row.Int(2)};
}
