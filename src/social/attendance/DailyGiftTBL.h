#pragma once

#include "app/tables/Table.h"

/// The gift of one day of a month's calendar, and the bonus on top of it.
struct DailyGiftData {
  int nMonth, nDay, nItemUID, nItemValue;
  /// Both are 0 on most days.
  int nBonusItemUID, nBonusItemValue;
};

class DailyGiftTBL : public ListTable<DailyGiftTBL, DailyGiftData> {
 public:
  /// The gifts of this month, sorted by day.
  static std::vector<const DailyGiftData*> GetDataList(int nMonth);
  static const DailyGiftData* GetData(int nMonth, int nDay);

 private:
  DailyGiftData ReadRow(const Row& row) override;
};
