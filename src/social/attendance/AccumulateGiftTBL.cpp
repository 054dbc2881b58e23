/*
 * Reads one gift from each row, with the columns in the order type, days, item and amount.
 */
#include "social/attendance/AccumulateGiftTBL.h"

TABLE(AccumulateGiftTBL)

AccumulateGiftData AccumulateGiftTBL::ReadRow(const Row& row) {
  return {.attendType = AccumulateGiftData::AttendType(row.Int(0)),
          .attendCount = row.Int(1),
          .rewardItem = row.Int(2),
          .rewardItemCount = row.Int(3)};
}
