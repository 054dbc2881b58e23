#pragma once

#include "app/tables/Table.h"

struct MarketCommonPriceData {
  int playerKind = 0;
  int64_t minPrice = 0, maxPrice = 0, chargePrice = 0;
};

/// What it costs to list a card, by its kind and the price asked.
class MarketCommonPriceTBL : public ListTable<MarketCommonPriceTBL, MarketCommonPriceData> {
 public:
  /// 0, and logged, without a row.
  static int64_t GetChargePrice(int playerKind, int64_t price);

 private:
  MarketCommonPriceData ReadRow(const Row& row) override;
};

struct MarketCouponTBLData {
  int uID = 0;
  /// The highest offer that it is good for.
  int64_t basePrice = 0;
  /// How much of the fee it takes off.
  int discountPercent = 0;
  std::string spriteName;
};

/// The coupons for a sale to the market itself, by item id.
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
  /// The band that begins with exactly that overall; null without one.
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

/// The steps in which a price is raised and lowered.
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

/// What the detailed search offers to choose from.
class MarketSearchTBL : public ListTable<MarketSearchTBL, MarketSearchData> {
 public:
  /// Null, and logged, without a row.
  static const MarketSearchData* GetData(std::string_view kindName);
  /// In rising order.
  static std::vector<int> ValuesOf(std::string_view kindName);

 private:
  MarketSearchData ReadRow(const Row& row) override;
};
