#pragma once

#include "app/tables/Table.h"

struct ManageStatGiveCostData {
  int isEvent = 0;
  /// 0 if the card that is given up is of the same kind as the one that it improves, else 1.
  int resourceKind = 0;
  int transferCount = 0, useItemID = 0, transferCost = 0;
};

/// A card can be given up to pass some of its stats on to another. This is how many transfer items it costs for one,
/// two or three stats.
class ManageStatGiveCostTBL : public ListTable<ManageStatGiveCostTBL, ManageStatGiveCostData> {
 public:
  static const ManageStatGiveCostData* GetData(bool isSameKind, int count);

 private:
  ManageStatGiveCostData ReadRow(const Row& row) override;
};
