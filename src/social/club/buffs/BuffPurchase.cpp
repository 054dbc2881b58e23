#include "social/club/buffs/BuffPurchase.h"

#include "social/club/ClubRefusals.h"
#include "ui/boxes/MessageUI.h"

namespace Club {

void ShowBuffPurchase(Net::Result result) {
  using enum BuffRefusal;
  constexpr StringId kHasBought{970241}, kTooFewPoints{970210}, kNotOnSale{970235}, kLevelTooLow{970185};
  if (result.isOK()) return MessageUI::Active(kHasBought);
  Club::Refuse(result, {{TooFewPoints, kTooFewPoints},
                        {NotOnSale, kNotOnSale},
                        {LevelTooLow, kLevelTooLow},
                        {RankOutOfDate, kRankOutOfDate},
                        {NoRight, kNoRight}});
}

}  // namespace Club
