#include "economy/items/exchange/ItemExchangeTBL.h"

TABLE(ItemExchangeTBL)

ItemExchangeTBLData ItemExchangeTBL::ReadRow(const Row& row) {
  return {.nUID = row.Int(0),
          .nExchangeItemUID = row.Int(1),
          .nExchangeMaxCount = row.Int(2),
          .nMaterialItemUID = row.Ints<4>(3, 2),
          .nMaterialItemValue = row.Ints<4>(4, 2),
          .nPrice = row.Int(11),
          .btFilter = row.Byte(12)};
}
