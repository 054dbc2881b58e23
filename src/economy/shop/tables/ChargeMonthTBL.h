#pragma once

#include "app/tables/Table.h"

struct ChargeMonthData {
  int order, UID;
  StringId itemName, desc;
  std::string itemIcon;
};

/// The monthly passes.
// Partial: only the columns and look-ups that are read so far.
class ChargeMonthTBL : public KeyedTable<ChargeMonthTBL, ChargeMonthData, &ChargeMonthData::UID> {
  ChargeMonthData ReadRow(const Row& row) override;
};
