#include "social/club/progress/ClubAddDailyGiftTBL.h"

TABLE(ClubAddDailyGiftTBL)

ClubAddDailyGiftData ClubAddDailyGiftTBL::ReadRow(const Row& row) {
  return {.personCount = row.Int(0), .rewardItem = row.Int(1), .rewardItemCount = row.Int(2)};
}
