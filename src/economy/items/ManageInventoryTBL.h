#pragma once

#include "app/tables/Table.h"

struct ManageInventoryTBLData {
  int type, Num, IncreaseNum, Cost;
};

/// The price in diamonds of each step that makes room for more player cards (type 1) or staff cards (type 2).
class ManageInventoryTBL : public ListTable<ManageInventoryTBL, ManageInventoryTBLData> {
 public:
  /// The step from exactly `num` places; null if there is none.
  static const ManageInventoryTBLData* GetCost(int num, int type);

 private:
  ManageInventoryTBLData ReadRow(const Row& row) override;
};
