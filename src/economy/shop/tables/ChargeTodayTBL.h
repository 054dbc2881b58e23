#pragma once

#include "app/tables/Table.h"

struct ChargeTodayData {
  int todayUID, nChargeID;
  /// The money and the price of other players.
  int reset_Cost_Kind, reser_Costs;
};

/// What the cards on offer today cost, and other ones in their place.
class ChargeTodayTBL : public KeyedTable<ChargeTodayTBL, ChargeTodayData, &ChargeTodayData::todayUID> {
 public:
  static const ChargeTodayData* GetData(int uID);

 private:
  ChargeTodayData ReadRow(const Row& row) override;
};
