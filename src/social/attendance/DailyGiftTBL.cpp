#include "social/attendance/DailyGiftTBL.h"

TABLE(DailyGiftTBL)

DailyGiftData DailyGiftTBL::ReadRow(const Row& row) {
  return {.nMonth = row.Int(0),
          .nDay = row.Int(1),
          .nItemUID = row.Int(2),
          .nItemValue = row.Int(3),
          .nBonusItemUID = row.Int(4),
          .nBonusItemValue = row.Int(5)};
}

std::vector<const DailyGiftData*> DailyGiftTBL::GetDataList(int nMonth) {
  auto days = FindRows(&DailyGiftData::nMonth, nMonth);
  std::ranges::stable_sort(days, {}, &DailyGiftData::nDay);
  return days;
}

const DailyGiftData* DailyGiftTBL::GetData(int nMonth, int nDay) {
  return FindRow([&](const DailyGiftData& row) { return row.nMonth == nMonth && row.nDay == nDay; });
}
