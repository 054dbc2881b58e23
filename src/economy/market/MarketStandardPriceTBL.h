#pragma once

#include "app/tables/Table.h"

struct MarketStandardPriceData {
  int playerKind = 0, overall = 0;
  /// The prices at enchant levels 1 to 10, then at ranks 1 to 3.
  std::array<int64_t, 13> prices{};
};

/// What a card is worth on the market, by its kind and overall. Only the developers' card tool loads this table.
class MarketStandardPriceTBL : public ListTable<MarketStandardPriceTBL, MarketStandardPriceData> {
 public:
  /// Null for a missing row, which is logged.
  static const MarketStandardPriceData* GetData(int playerKind, int overall);

 private:
  MarketStandardPriceData ReadRow(const Row& row) override;
};
