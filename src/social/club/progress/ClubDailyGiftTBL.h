#pragma once

#include "app/tables/Table.h"

struct ClubDailyGiftData {
  int month, day, expUID, expCount, rewardItem, rewardItemCount;
};

/// A member can check in to their club once a day. This is what they and the club get for it, for each day of the year.
class ClubDailyGiftTBL : public ListTable<ClubDailyGiftTBL, ClubDailyGiftData> {
 public:
  static const ClubDailyGiftData* GetReward(int month, int day) {
    return FindRow([&](const ClubDailyGiftData& row) { return row.month == month && row.day == day; });
  }

 private:
  ClubDailyGiftData ReadRow(const Row& row) override;
};
