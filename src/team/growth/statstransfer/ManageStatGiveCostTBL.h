#pragma once

#include "app/tables/Table.h"

struct ManageStatGiveCostData {
  int isEvent = 0;
  /// 0 for a resource of the target's card kind, 1 for any other.
  int resourceKind = 0;
  int transferCount = 0, useItemID = 0, transferCost = 0;
};

/// How many transfer items it takes to pass on one, two or three stats.
class ManageStatGiveCostTBL : public ListTable<ManageStatGiveCostTBL, ManageStatGiveCostData> {
 public:
  static const ManageStatGiveCostData* GetData(bool isSameKind, int count);

 private:
  ManageStatGiveCostData ReadRow(const Row& row) override;
};
