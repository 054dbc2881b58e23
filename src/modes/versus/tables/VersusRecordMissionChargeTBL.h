#pragma once

#include "app/tables/Table.h"

struct versusRecordMissionCharge {
  /// 1 for the week's first change of the mission, 2 for the second, and so on.
  int changeCount;
  /// The price in diamonds.
  int cost;
};

/// What it costs to change the record mission for another one.
class VersusRecordMissionChargeTBL : public ListTable<VersusRecordMissionChargeTBL, versusRecordMissionCharge> {
 public:
  /// The price of the week's change number `changeCount`; 0 if the table has none.
  static int GetDataCost(int changeCount);
  /// How many changes a week allows.
  static int GetCostCount() { return Count(Rows()); }

 private:
  versusRecordMissionCharge ReadRow(const Row& row) override { return {row.Int(0), row.Int(1)}; }
};
