#include "economy/shop/tables/ChargeTBL.h"

TABLE(ChargeTBL)

NewChargeData ChargeTBL::ReadRow(const Row& row) {
  return {.UID = row.Int(0),
          .market = row.Int(1),
          .productID = row.Text(2),
          .itemID = row.Text(3),
          .chargeType = row.Enum<ChargeType>(4),
          .useMoney = row.Text(5),
          .realPrice = row.Text(6)};
}

const NewChargeData* ChargeTBL::GetData(int uid, int marketType) {
  return FindRow([&](const auto& row) { return row.UID == uid && row.market == marketType; });
}

const NewChargeData* ChargeTBL::GetProductData(std::string_view productID, int marketType) {
  return FindRow([&](const auto& row) { return row.productID == productID && row.market == marketType; });
}
