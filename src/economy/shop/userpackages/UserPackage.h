/*
 * Holds the data of a package that the user fills, with its sale limit, expiry and prices.
 */
#pragma once

#include "app/helpers/ExpireTimer.h"

namespace UserPackage {

struct UserPackageItem {
  int nItemID = 0, nItemCount = 0;
};

/// A package whose contents the user chooses.
struct UserPackageSetInfo {
  bool isExpire() const { return expireTimer.isExpire(); }
  bool hasLimit() const { return nShopEventType != 0; }
  // Check hasLimit() as well: with both counts at their default of 0, this is true.
  bool isLimited() const { return nShopLimiteNowCount >= nShopLimiteCount; }

  int nPackageUID = 0, nTagUID = 0, nShopUID = 0, nChargeID = 0;
  uint8_t nShopEventType = 0;
  int nShopLimiteCount = 0, nShopEndSale = 0;
  ExpireTimer expireTimer;
  bool IsShowDate = false;
  int nShopLimiteNowCount = 0;
  // Places that aren't filled keep item ID 0 and count 0.
  std::array<UserPackageItem, 20> ItemList{};
  int nSaleCount = 0, nSalePrice = 0, nRealPrice = 0, nBonusItemUID = 0, nBonusICount = 0, nBonusMileage = 0;
};

}  // namespace UserPackage
