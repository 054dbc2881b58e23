#pragma once

#include "app/tables/Table.h"

struct MarketCommonPriceData {
  int playerKind = 0;
  int64_t minPrice = 0, maxPrice = 0, chargePrice = 0;
};

/// The fee for putting a card up for sale, by its kind and price.
class MarketCommonPriceTBL : public ListTable<MarketCommonPriceTBL, MarketCommonPriceData> {
 public:
  /// 0 for a missing row, which is logged.
  static int64_t GetChargePrice(int playerKind, int64_t price);

 private:
  MarketCommonPriceData ReadRow(const Row& row) override;
};

struct MarketCouponTBLData {
  /// The coupon's item id.
  int uID = 0;
  /// The highest price for which the coupon can be used.
  int64_t basePrice = 0;
  /// How much the coupon lowers the fee, in percent of the fee.
  int discountPercent = 0;
  std::string spriteName;
};

/// The user can sell a card to the market itself, for a fee. These are the coupons that lower this fee.
class MarketCouponTBL : public ListTable<MarketCouponTBL, MarketCouponTBLData> {
 public:
  static const MarketCouponTBLData* GetData(int uid) { return FindRow(&MarketCouponTBLData::uID, uid); }

 private:
  MarketCouponTBLData ReadRow(const Row& row) override;
};

struct MarketPremiumTBLData {
  int nPlayerOvrMin = 0, nPlayerOvrMax = 0;
  int nItemUID = 0, nItemValue = 0;
};

/// How many premium tickets a card costs, by its overall.
class MarketPremiumTBL : public ListTable<MarketPremiumTBL, MarketPremiumTBLData> {
 public:
  /// The row whose range begins with exactly that overall; null if there is none.
  static const MarketPremiumTBLData* GetData(int playerOvrMin) {
    return FindRow(&MarketPremiumTBLData::nPlayerOvrMin, playerOvrMin);
  }

 private:
  MarketPremiumTBLData ReadRow(const Row& row) override;
};

struct MarketSalePriceRangeData {
  int64_t min = 0, max = 0;
  int unit = 0;
};

/// Sellers type a price in units, such as 53 for 53,000 gold. The higher a card's price, the larger the unit.
class MarketSalePriceRangeTBL : public ListTable<MarketSalePriceRangeTBL, MarketSalePriceRangeData> {
 public:
  static int GetPriceUnit(int64_t price);

 private:
  MarketSalePriceRangeData ReadRow(const Row& row) override;
};

struct MarketSearchData {
  std::string kindName;
  int minRange = 0, maxRange = 0;
};

/// The choices that the detailed search offers.
class MarketSearchTBL : public ListTable<MarketSearchTBL, MarketSearchData> {
 public:
  /// Null for a missing row, which is logged.
  static const MarketSearchData* GetData(std::string_view kindName);
  /// The values to choose from, in rising order.
  static std::vector<int> ValuesOf(std::string_view kindName);

 private:
  MarketSearchData ReadRow(const Row& row) override;
};
