#pragma once

#include "app/tables/Table.h"

struct MileageResetData {
  int nIndex, nYear, nMonth, nDay;
};

/// The day on which mileage is reset, for each month.
class MileageResetTBL : public ListTable<MileageResetTBL, MileageResetData> {
 public:
  /// Null, with a log line, for a month without a row.
  static const MileageResetData* GetData(int nYear, int nMonth);

 private:
  MileageResetData ReadRow(const Row& row) override;
};
