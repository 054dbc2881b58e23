#pragma once

#include "app/tables/Table.h"

struct LegendLaunchTBLData {
  int type = -1, index = 0, launchNo = 0;
  StringId stringDescID;
};

/// The releases in which the craftable cards came out, one after another.
class LegendLaunchTBL : public ListTable<LegendLaunchTBL, LegendLaunchTBLData> {
 public:
  /// The release with that index, among those of the kind of cards that the user is viewing: legend cards or top cards.
  static const LegendLaunchTBLData* GetDataListByIndex(int index);

 private:
  LegendLaunchTBLData ReadRow(const Row& row) override;
};
