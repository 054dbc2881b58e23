#include "social/club/donation/DonateCalc.h"

#include "social/club/create/ClubDefineTBL.h"
#include "social/club/donation/ClubDonateTBL.h"

int DonateCalc::limit() const {
  bool isGold = currency == ClubDonateTBL::kGold;
  return static_cast<int>(ClubDefineTBL::GetData(isGold ? ClubDefine::Donate_GoldMax : ClubDefine::Donate_CashMax));
}

void DonateCalc::Add(const ClubDonateData& tier) {
  if (isMax()) return;
  if (limit() == 0 || tier.unit + currAccUse() <= limit()) {
    use += tier.unit;
    rewardExp += tier.rewardValue1;
    rewardPoint += tier.rewardValue2;
    return;
  }
  use = static_cast<int>(limit() - accUse);
  const ClubDonateData* first = ClubDonateTBL::GetMoneyData(currency);
  if (!first || first->unit < 1) return;
  int units = use / first->unit;
  rewardExp = units * first->rewardValue1;
  rewardPoint = units * first->rewardValue2;
}
