#pragma once

#include "app/tables/Table.h"

struct ClubDailyGiftData {
  int month, day, expUID, expCount, rewardItem, rewardItemCount;
};

/// What a member and their club get when the member checks in, for each day of the year.
class ClubDailyGiftTBL : public ListTable<ClubDailyGiftTBL, ClubDailyGiftData> {
 public:
  static const ClubDailyGiftData* GetReward(int month, int day) {
    return FindRow([&](const ClubDailyGiftData& row) { return row.month == month && row.day == day; });
  }

 private:
  ClubDailyGiftData ReadRow(const Row& row) override;
};
