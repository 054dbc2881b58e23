#pragma once

#include "app/tables/Table.h"

struct MileageResetData {
  int nIndex, nYear, nMonth, nDay;
};

/// The day of each month on which mileage is reset.
class MileageResetTBL : public ListTable<MileageResetTBL, MileageResetData> {
 public:
  /// Null, with a line in the log, for a month without one.
  static const MileageResetData* GetData(int nYear, int nMonth);

 private:
  MileageResetData ReadRow(const Row& row) override;
};
