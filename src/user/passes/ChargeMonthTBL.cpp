#include "user/passes/ChargeMonthTBL.h"

TABLE(ChargeMonthTBL)

ChargeMonthData ChargeMonthTBL::ReadRow(const Row& row) {
  return {.order = row.Int(0),
          .UID = row.Int(1),
          .itemName = row.StringId(2),
          .desc = row.StringId(3),
          .itemIcon = row.Text(4)};
}
