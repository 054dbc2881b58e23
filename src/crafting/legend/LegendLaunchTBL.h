#pragma once

#include "app/tables/Table.h"

struct LegendLaunchTBLData {
  int type = -1, index = 0, launchNo = 0;
  StringId stringDescID;
};

/// The releases in which the craftable cards came out, one after another.
class LegendLaunchTBL : public ListTable<LegendLaunchTBL, LegendLaunchTBLData> {
 public:
  /// The release with that index. Legend cards and top cards have releases of their own; only those of the type that
  /// the user is viewing count.
  static const LegendLaunchTBLData* GetDataListByIndex(int index);

 private:
  LegendLaunchTBLData ReadRow(const Row& row) override;
};
