#include "social/club/progress/ClubDailyGiftTBL.h"

TABLE(ClubDailyGiftTBL)

ClubDailyGiftData ClubDailyGiftTBL::ReadRow(const Row& row) {
  auto [month, day, expUID, expCount, rewardItem, rewardItemCount] = row.Ints<6>(0);
  return {month, day, expUID, expCount, rewardItem, rewardItemCount};
}
