#include "economy/shop/tables/ChargePremiumTBL.h"

TABLE(ChargePremiumTBL)

ChargePremiumTBLData ChargePremiumTBL::ReadRow(const Row& row) {
  return {.order = row.Int(0),
          .UID = row.Int(1),
          .itemName = row.StringId(2),
          .desc = row.StringId(3),
          .ItemIcon = row.Text(4),
          .chargeID = row.Int(5),
          .purchaseDay = row.Int(6)};
}
