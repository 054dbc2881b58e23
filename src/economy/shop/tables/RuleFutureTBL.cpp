#include "economy/shop/tables/RuleFutureTBL.h"

TABLE(RuleFutureTBL)

RuleFutureData RuleFutureTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0),
          .nStartMinute = row.Int(1),
          .nExpireMinute = row.Int(2),
          .btProtectMaxCount = row.Byte(3),
          .btProtectMoneyType = row.Byte(4),
          .nProtectMoneyAmount = row.Int(5),
          .btReOpenMoneyType = row.Byte(6),
          .nReOpenMoneyAmount = row.Int(7),
          .btReOpenMaxCount = row.Byte(8)};
}
