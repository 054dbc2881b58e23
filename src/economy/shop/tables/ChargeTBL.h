#pragma once

#include "app/tables/Table.h"
#include "economy/shop/GoodsTypes.h"

struct NewChargeData {
  int UID, market;
  std::string productID, itemID;
  ChargeType chargeType;
  std::string useMoney, realPrice;
};

/// The store product behind each charge id, for each store.
class ChargeTBL : public ListTable<ChargeTBL, NewChargeData> {
 public:
  static const NewChargeData* GetData(int uid, int marketType);
  /// By the id that the verification of a purchase reports.
  static const NewChargeData* GetData(std::string_view itemID) { return FindRow(&NewChargeData::itemID, itemID); }
  /// The first of its kind.
  static const NewChargeData* GetData(ChargeType type) { return FindRow(&NewChargeData::chargeType, type); }
  static const NewChargeData* GetProductData(std::string_view productID, int marketType);
  static std::vector<const NewChargeData*> GetList(int marketType) {
    return FindRows(&NewChargeData::market, marketType);
  }

 private:
  NewChargeData ReadRow(const Row& row) override;
};
