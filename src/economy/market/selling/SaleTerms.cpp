/*
 * Works out the fee for listing a card and what a sale brings in. One sold card or a list of them
 * goes through WithoutEvent, which looks up the fee and bonus percentages and applies them to a
 * price.
 */
#include "economy/market/selling/SaleTerms.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/MarketTables.h"
#include "economy/shop/tables/ChargePremiumServicesTypeTBL.h"
#include "user/UserBase.h"

namespace Auction {

namespace {

Proceeds WithoutEvent(int64_t price) {
  Proceeds sale{.feePercent = GameCommonTBL::GetData(GameCommonData::MarketSellingConcession),
                .bonusPercent = UserBase::Inst().GetPremiumServiceValue(ToInt(PremiumServiceKind::AuctionSellDiscount)),
                .price = price};
  // Multiplied before dividing: in whole numbers 5 / 100 would be 0, while 2000 * 5 / 100 gives
  // 100.
  sale.fee = price * sale.feePercent / 100;
  sale.bonus = price * sale.bonusPercent / 100;
  return sale;
}

}  // namespace

int64_t ListingFeeOf(const DefaultRegistInfo& listing) {
  const PlayerData* player = PlayerTBL::GetData(listing.defInfo.playerID);
  // A player missing from the table makes the fee 0.
  return player ? MarketCommonPriceTBL::GetChargePrice(player->kind, listing.userPrice) : 0;
}

Proceeds ProceedsOf(const DefaultInfo& sold, int eventPercent) {
  Proceeds sale = WithoutEvent(sold.price);
  sale.eventPercent = eventPercent;
  sale.eventBonus = sale.price * eventPercent / 100;
  return sale;
}

Proceeds ProceedsOf(const std::vector<DefaultInfo>& sold, int eventPercent) {
  int64_t total = 0;
  // The prices are summed first, so the percentages are applied once to the total; an empty list
  // gives 0.
  for (const DefaultInfo& card : sold) total += card.price;
  Proceeds sale = WithoutEvent(total);
  sale.eventPercent = eventPercent;
  sale.eventBonus = sale.fee * eventPercent / 100;
  return sale;
}

}  // namespace Auction
