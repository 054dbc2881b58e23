#include "social/club/buffs/BuffPurchase.h"

#include "social/club/ClubRefusals.h"
#include "ui/boxes/MessageUI.h"

namespace Club {

void ShowBuffPurchase(Net::Result result) {
  constexpr StringId kHasBought{970241}, kTooFewPoints{970210}, kNotOnSale{970235}, kLevelTooLow{970185};
  if (result.isOK()) return MessageUI::Active(kHasBought);
  Club::Refuse(result, {{1, kTooFewPoints}, {7, kNotOnSale}, {8, kLevelTooLow}, {11, kRankOutOfDate}, {12, kNoRight}});
}

}  // namespace Club
