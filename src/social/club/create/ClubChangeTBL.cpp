/*
 * Fills each price record from the first three columns of its row.
 */
#include "social/club/create/ClubChangeTBL.h"

TABLE(ClubChangeTBL)

ClubChangeData ClubChangeTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0), .GoldCount = row.Int(1), .DiaCount = row.Int(2)};
}
