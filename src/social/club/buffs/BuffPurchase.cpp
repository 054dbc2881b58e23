#include "social/club/buffs/BuffPurchase.h"

#include "economy/shop/IClubPurse.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubRefusals.h"
#include "ui/boxes/MessageUI.h"

namespace Club {
namespace {

class Purse : public IClubPurse {
  bool isJoin() const override { return ClubManager::Inst().isJoin(); }
  uint8_t myRank() const override { return uint8_t(ClubManager::Inst().myMemberInfo->authLevel); }
  void SetClubPoint(int64_t value) override { ClubManager::Inst().clubBase().SetClubPoint(value); }
  void ShowPurchase(Net::Result result) const override { ShowBuffPurchase(result); }
};
Purse purse;

}  // namespace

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
