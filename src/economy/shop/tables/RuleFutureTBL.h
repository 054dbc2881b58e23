#pragma once

#include "app/tables/Table.h"

struct RuleFutureData {
  int uID, nStartMinute, nExpireMinute;
  uint8_t btProtectMaxCount, btProtectMoneyType;
  int nProtectMoneyAmount;
  uint8_t btReOpenMoneyType;
  int nReOpenMoneyAmount;
  uint8_t btReOpenMaxCount;
};

/// The times, limits and prices of each offer of a card agent (`MegaCardDraft`).
class RuleFutureTBL : public KeyedTable<RuleFutureTBL, RuleFutureData, &RuleFutureData::uID> {
  RuleFutureData ReadRow(const Row& row) override;
};
