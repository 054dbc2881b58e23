#pragma once

#include "app/tables/Table.h"

struct versusRecordMissionCharge {
  /// Which change of the week, from 1.
  int changeCount;
  /// In cash.
  int cost;
};

/// What it costs to change the record mission.
class VersusRecordMissionChargeTBL : public ListTable<VersusRecordMissionChargeTBL, versusRecordMissionCharge> {
 public:
  /// By the last row for that change; 0 without one.
  static int GetDataCost(int changeCount);
  /// The changes that a week allows.
  static int GetCostCount() { return Count(Rows()); }

 private:
  versusRecordMissionCharge ReadRow(const Row& row) override { return {row.Int(0), row.Int(1)}; }
};
