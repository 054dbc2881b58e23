#pragma once

#include "app/tables/Table.h"

struct ClubAddDailyGiftData {
  int personCount, rewardItem, rewardItemCount;
};

/// The gift for a whole club when so many members have attended in one day.
class ClubAddDailyGiftTBL : public ListTable<ClubAddDailyGiftTBL, ClubAddDailyGiftData> {
 public:
  static const ClubAddDailyGiftData* GetGiftData(int personCount) {
    return FindRow(&ClubAddDailyGiftData::personCount, personCount);
  }

 private:
  ClubAddDailyGiftData ReadRow(const Row& row) override;
};
