#pragma once

#include "app/tables/Table.h"

struct MileageResetData {
  int nIndex, nYear, nMonth, nDay;
};

/// The day on which mileage is reset, for each month.
class MileageResetTBL : public ListTable<MileageResetTBL, MileageResetData> {
 public:
  /// Null for a month without a row, which is logged.
  static const MileageResetData* GetData(int nYear, int nMonth);

 private:
  MileageResetData ReadRow(const Row& row) override;
};
