#include "economy/shop/tables/MileageResetTBL.h"

TABLE(MileageResetTBL)

const MileageResetData* MileageResetTBL::GetData(int nYear, int nMonth) {
  const MileageResetData* reset =
      FindRow([&](const MileageResetData& row) { return row.nYear == nYear && row.nMonth == nMonth; });
  if (!reset) Log::Error("[TBL] {0} : data({1},{2}) is not exists!", Inst().ToString(), nYear, nMonth);
  return reset;
}

MileageResetData MileageResetTBL::ReadRow(const Row& row) {
  return {.nIndex = row.Int(0), .nYear = row.Int(1), .nMonth = row.Int(2), .nDay = row.Int(3)};
}
