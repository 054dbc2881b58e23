#pragma once

#include "app/tables/Table.h"

struct ManageLevelupResetPointData {
  int playerKind = 0, resetPoint = 0;
};

/// A number of points for each card kind. The game loads them with the other tables, but doesn't use them.
class ManageLevelupResetPointTBL : public KeyedTable<ManageLevelupResetPointTBL, ManageLevelupResetPointData,
                                                     &ManageLevelupResetPointData::playerKind> {
 public:
  static int GetData(int kind) { return Find(kind) ? Find(kind)->resetPoint : 0; }

 private:
  ManageLevelupResetPointData ReadRow(const Row& row) override;
};
