#pragma once

#include "app/tables/Table.h"

struct ChargePremiumTBLData {
  int order, UID;
  StringId itemName, desc;
  std::string ItemIcon;
  /// The charge id in `ChargeTBL`, and how many days the service lasts.
  int chargeID, purchaseDay;
};

/// The premium services on sale.
class ChargePremiumTBL : public KeyedTable<ChargePremiumTBL, ChargePremiumTBLData, &ChargePremiumTBLData::UID> {
  ChargePremiumTBLData ReadRow(const Row& row) override;
};
