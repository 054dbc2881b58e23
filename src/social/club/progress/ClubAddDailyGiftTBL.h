#pragma once

#include "app/tables/Table.h"

struct ClubAddDailyGiftData {
  int personCount, rewardItem, rewardItemCount;
};

/// A member can check in to their club once a day. When `personCount` members have done that on one day, the whole club
/// gets this gift.
class ClubAddDailyGiftTBL : public ListTable<ClubAddDailyGiftTBL, ClubAddDailyGiftData> {
 public:
  static const ClubAddDailyGiftData* GetGiftData(int personCount) {
    return FindRow(&ClubAddDailyGiftData::personCount, personCount);
  }

 private:
  ClubAddDailyGiftData ReadRow(const Row& row) override;
};
