#pragma once

#include "app/tables/Table.h"

struct ManageLevelupResetPointData {
  int playerKind = 0, resetPoint = 0;
};

/// The reset points of each card kind, which nothing in the game uses.
class ManageLevelupResetPointTBL : public KeyedTable<ManageLevelupResetPointTBL, ManageLevelupResetPointData,
                                                     &ManageLevelupResetPointData::playerKind> {
 public:
  static int GetData(int kind) { return Find(kind) ? Find(kind)->resetPoint : 0; }

 private:
  ManageLevelupResetPointData ReadRow(const Row& row) override;
};
