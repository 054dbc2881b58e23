#pragma once

#include "app/tables/Table.h"

struct CollectionListRow {
  int UniqueID, CardUID;
  uint8_t CardEnchantValue, CardRankValue;
};

/// The players that each theme of the collection book asks for.
class CollectionListTBL : public ListTable<CollectionListTBL, CollectionListRow> {
  CollectionListRow ReadRow(const Row& row) override;
};
