#include "economy/market/MarketTables.h"

#include "app/tables/TableManager.h"

TABLE(MarketCommonPriceTBL)
TABLE(MarketCouponTBL)
TABLE(MarketPremiumTBL)
TABLE(MarketSalePriceRangeTBL)
TABLE(MarketSearchTBL)

MarketCommonPriceData MarketCommonPriceTBL::ReadRow(const Row& row) {
  return {.playerKind = row.Int(0), .minPrice = row.Long(1), .maxPrice = row.Long(2), .chargePrice = row.Long(3)};
}

int64_t MarketCommonPriceTBL::GetChargePrice(int playerKind, int64_t price) {
  auto* found = FindRow(
      [&](const auto& row) { return row.playerKind == playerKind && row.minPrice <= price && price <= row.maxPrice; });
  if (!found) TableManager::LogError("{0} : data({1},{2}) is not exists!", Inst().ToString(), playerKind, price);
  return found ? found->chargePrice : 0;
}

MarketCouponTBLData MarketCouponTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0), .basePrice = row.Long(1), .discountPercent = row.Int(2), .spriteName = row.Text(3)};
}

MarketPremiumTBLData MarketPremiumTBL::ReadRow(const Row& row) {
  return {.nPlayerOvrMin = row.Int(0), .nPlayerOvrMax = row.Int(1), .nItemUID = row.Int(2), .nItemValue = row.Int(3)};
}

MarketSalePriceRangeData MarketSalePriceRangeTBL::ReadRow(const Row& row) {
  return {.min = row.Long(0), .max = row.Long(1), .unit = row.Int(2)};
}

int MarketSalePriceRangeTBL::GetPriceUnit(int64_t price) {
  constexpr int kUsual = 100;
  auto* found = FindRow([&](const auto& row) { return row.min <= price && price <= row.max; });
  if (!found) TableManager::LogError("{0} : data({1}) is not exists!", Inst().ToString(), price);
  return found ? found->unit : kUsual;
}

MarketSearchData MarketSearchTBL::ReadRow(const Row& row) {
  return {.kindName = row.Text(0), .minRange = row.Int(1), .maxRange = row.Int(2)};
}

const MarketSearchData* MarketSearchTBL::GetData(std::string_view kindName) {
  auto* found = FindRow(&MarketSearchData::kindName, kindName);
  if (!found) TableManager::LogError("{0} : data({1}) is not exists!", Inst().ToString(), kindName);
  return found;
}

std::vector<int> MarketSearchTBL::ValuesOf(std::string_view kindName) {
  const MarketSearchData* range = GetData(kindName);
  std::vector<int> values;
  for (int value = range ? range->minRange : 0; range && value <= range->maxRange; ++value) values.push_back(value);
  return values;
}
