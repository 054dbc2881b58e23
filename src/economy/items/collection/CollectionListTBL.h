#pragma once

#include "app/tables/Table.h"

struct CollectionListRow {
  int UniqueID, CardUID;
  uint8_t CardEnchantValue, CardRankValue;
};

/// The players that each theme of the collection book asks for.
// Partial: only the columns and look-ups that are read so far.
class CollectionListTBL : public ListTable<CollectionListTBL, CollectionListRow> {
  CollectionListRow ReadRow(const Row& row) override;
};
