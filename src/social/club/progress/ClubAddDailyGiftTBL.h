#pragma once

#include "app/tables/Table.h"

struct ClubAddDailyGiftData {
  int personCount, rewardItem, rewardItemCount;
};

/// A member can check in to their club once a day. This is the gift for the whole club when so many members have done
/// so on the same day.
class ClubAddDailyGiftTBL : public ListTable<ClubAddDailyGiftTBL, ClubAddDailyGiftData> {
 public:
  static const ClubAddDailyGiftData* GetGiftData(int personCount) {
    return FindRow(&ClubAddDailyGiftData::personCount, personCount);
  }

 private:
  ClubAddDailyGiftData ReadRow(const Row& row) override;
};
