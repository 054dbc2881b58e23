#include "economy/market/MarketStandardPriceTBL.h"

#include "app/tables/TableManager.h"

const MarketStandardPriceData* MarketStandardPriceTBL::GetData(int playerKind, int overall) {
  auto* found = FindRow([&](const auto& row) { return row.playerKind == playerKind && row.overall == overall; });
  if (!found) {
    TableManager::LogError("{0} : data( Kind : {1} / Overall : {2} ) is not exists!", Inst().name(), playerKind,
                           overall);
  }
  return found;
}

MarketStandardPriceData MarketStandardPriceTBL::ReadRow(const Row& row) {
  MarketStandardPriceData data{row.Int(0), row.Int(1)};
  for (int i = 0; i < Count(data.prices); ++i) data.prices[i] = row.Long(2 + i);
  return data;
}
