#pragma once

#include "app/tables/Table.h"

struct ManageLevelupNeedPointData {
  int statValue = 0, calcBase = 0, calcPlus = 0;
};

/// The points needed to raise a stat, by its value.
class ManageLevelupNeedPointTBL
    : public KeyedTable<ManageLevelupNeedPointTBL, ManageLevelupNeedPointData, &ManageLevelupNeedPointData::statValue> {
  ManageLevelupNeedPointData ReadRow(const Row& row) override;
};
