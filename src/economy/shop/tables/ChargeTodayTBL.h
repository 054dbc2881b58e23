#pragma once

#include "app/tables/Table.h"

struct ChargeTodayData {
  int todayUID, nChargeID;
  /// What it costs to replace the players on offer, and in which kind of money.
  int reset_Cost_Kind, reser_Costs;
};

/// The shop has a few players on offer each day. This is what one of them costs, and what it costs to replace them.
class ChargeTodayTBL : public KeyedTable<ChargeTodayTBL, ChargeTodayData, &ChargeTodayData::todayUID> {
 public:
  static const ChargeTodayData* GetData(int uID);

 private:
  ChargeTodayData ReadRow(const Row& row) override;
};
