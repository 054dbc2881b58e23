#pragma once

#include "app/tables/Table.h"

struct MarketStandardPriceData {
  int playerKind = 0, overall = 0;
  /// From enchant level 1 to rank 3.
  std::array<int64_t, 13> prices{};
};

/// What a card of a kind and an overall is worth on the market. Only the card tool loads it.
class MarketStandardPriceTBL : public ListTable<MarketStandardPriceTBL, MarketStandardPriceData> {
 public:
  /// Null, and logged, without a row.
  static const MarketStandardPriceData* GetData(int playerKind, int overall);

 private:
  MarketStandardPriceData ReadRow(const Row& row) override;
};
