#pragma once

#include "app/tables/Table.h"

struct ChargeMonthData {
  int order, UID;
  StringId itemName, desc;
  std::string itemIcon;
};

/// The monthly passes.
class ChargeMonthTBL : public KeyedTable<ChargeMonthTBL, ChargeMonthData, &ChargeMonthData::UID> {
  ChargeMonthData ReadRow(const Row& row) override;
};
