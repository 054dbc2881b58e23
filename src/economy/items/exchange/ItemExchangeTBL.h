#pragma once

#include "app/tables/Table.h"

struct ItemExchangeTBLData {
  int nUID, nExchangeItemUID, nExchangeMaxCount;
  std::array<int, 4> nMaterialItemUID;
  std::array<int, 4> nMaterialItemValue;
  int nPrice;
  uint8_t btFilter;
};

/// The permanent offers of the item exchange: an item for up to four materials and some gold.
class ItemExchangeTBL : public KeyedTable<ItemExchangeTBL, ItemExchangeTBLData, &ItemExchangeTBLData::nUID> {
  ItemExchangeTBLData ReadRow(const Row& row) override;
};
