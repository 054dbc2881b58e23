#pragma once

#include "app/tables/Table.h"

struct LegendLaunchTBLData {
  int type = -1, index = 0, launchNo = 0;
  StringId stringDescID;
};

/// The releases in which craftable cards came out.
class LegendLaunchTBL : public ListTable<LegendLaunchTBL, LegendLaunchTBLData> {
 public:
  /// Of the selected card type.
  static const LegendLaunchTBLData* GetDataListByIndex(int index);

 private:
  LegendLaunchTBLData ReadRow(const Row& row) override;
};
