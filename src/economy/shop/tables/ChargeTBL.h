#pragma once

#include "app/tables/Table.h"
#include "economy/shop/GoodsTypes.h"

struct NewChargeData {
  int UID, market;
  std::string productID, itemID;
  ChargeType chargeType;
  std::string useMoney, realPrice;
};

/// The products in the devices' stores. Each charge id has a row for every store.
class ChargeTBL : public ListTable<ChargeTBL, NewChargeData> {
 public:
  static const NewChargeData* GetData(int uid, int marketType);
  /// Finds the row by the id that the server sends with a verified payment.
  static const NewChargeData* GetData(std::string_view itemID) { return FindRow(&NewChargeData::itemID, itemID); }
  /// The first row of that type.
  static const NewChargeData* GetData(ChargeType type) { return FindRow(&NewChargeData::chargeType, type); }
  static const NewChargeData* GetProductData(std::string_view productID, int marketType);
  static std::vector<const NewChargeData*> GetList(int marketType) {
    return FindRows(&NewChargeData::market, marketType);
  }

 private:
  NewChargeData ReadRow(const Row& row) override;
};
