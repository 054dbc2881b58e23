#pragma once

#include "app/tables/Table.h"

struct ManageInventoryTBLData {
  int type, Num, IncreaseNum, Cost;
};

/// The price in cash of each step that enlarges the inventory of cards (type 1) or of staff (type 2).
class ManageInventoryTBL : public ListTable<ManageInventoryTBL, ManageInventoryTBLData> {
 public:
  /// The step that starts at exactly `num` places.
  static const ManageInventoryTBLData* GetCost(int num, int type);

 private:
  ManageInventoryTBLData ReadRow(const Row& row) override;
};
