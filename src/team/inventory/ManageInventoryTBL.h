#pragma once

#include "app/tables/Table.h"

struct ManageInventoryTBLData {
  int type, Num, IncreaseNum, Cost;
};

/// What it costs in diamonds to make room for more player cards (type 1) or staff cards (type 2). Each row is one step.
class ManageInventoryTBL : public ListTable<ManageInventoryTBL, ManageInventoryTBLData> {
 public:
  /// The step for a user who has room for exactly `num` cards; null if there is none.
  static const ManageInventoryTBLData* GetCost(int num, int type);

 private:
  ManageInventoryTBLData ReadRow(const Row& row) override;
};
