#include "social/club/progress/DailyCheck.h"

#include "social/club/progress/ClubDailyGiftTBL.h"

bool Club::DailyCheck::Apply() {
  const ClubDailyGiftData* gift = ClubDailyGiftTBL::GetReward(month, day);
  if (!gift) return false;
  expUID = gift->expUID;
  expCount = gift->expCount;
  rewardUID = gift->rewardItem;
  rewardCount = gift->rewardItemCount;
  return true;
}
