/*
 * Works out the fee for listing a card and the proceeds of sold ones, in whole-number arithmetic
 * that cuts off fractions.
 */
#include "team/recruit/selling/SaleTerms.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/MarketTables.h"
#include "user/UserBase.h"
#include "user/passes/ChargePremiumServicesTypeTBL.h"

namespace Auction {

int64_t ListingFeeOf(const DefaultRegistInfo& listing) {
  const PlayerData* player = PlayerTBL::GetData(listing.defInfo.playerID);
  // A player missing from the table gives a fee of 0.
  return player ? MarketCommonPriceTBL::GetChargePrice(player->kind, listing.userPrice) : 0;
}

Proceeds ProceedsOf(const std::vector<DefaultInfo>& sold, int eventPercent) {
  Proceeds sale{.feePercent = GameCommonTBL::GetData(GameCommonData::MarketSellingConcession),
                .bonusPercent = UserBase::Inst().GetPremiumServiceValue(ToInt(PremiumServiceKind::AuctionSellDiscount)),
                .eventPercent = eventPercent};
  for (const DefaultInfo& card : sold) sale.price += card.price;
  sale.fee = sale.price * sale.feePercent / 100;
  sale.bonus = sale.price * sale.bonusPercent / 100;
  // For one card both percentages are applied together and the bonus is taken off again, so that
  // bonus and eventBonus add up to a total rounded once. A price of 150 with 1% each gives 3 - 1 =
  // 2, not 1.
  sale.eventBonus = Count(sold) == 1 ? sale.price * (sale.bonusPercent + eventPercent) / 100 - sale.bonus
                                     : sale.fee * eventPercent / 100;
  return sale;
}

}  // namespace Auction
