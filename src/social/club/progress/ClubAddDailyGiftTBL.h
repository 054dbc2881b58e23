#pragma once

#include "app/tables/Table.h"

struct ClubAddDailyGiftData {
  int personCount, rewardItem, rewardItemCount;
};

/// The gift for a whole club when this many members have checked in on the same day.
class ClubAddDailyGiftTBL : public ListTable<ClubAddDailyGiftTBL, ClubAddDailyGiftData> {
 public:
  static const ClubAddDailyGiftData* GetGiftData(int personCount) {
    return FindRow(&ClubAddDailyGiftData::personCount, personCount);
  }

 private:
  ClubAddDailyGiftData ReadRow(const Row& row) override;
};
