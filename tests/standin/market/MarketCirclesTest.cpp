#include "cards/tables/PlayerTBL.h"
#include "economy/shop/tables/ChargePremiumServicesTypeTBL.h"
#include "standin/buffs/Benefits.h"
#include "standin/market/Market.h"
#include "standin/scout/Scouts.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

TEST(NoCirclePays, SellingACardFromTheMarket) {
  using StandIn::MarketTerms;
  LoadTables();
  StandIn::Peers peers;
  double mostBack = 0;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    for (const StandIn::MarketOffer& offer : StandIn::Market(peers, 0).OffersOf(player.playerID)) {
      if (offer.count < 1) continue;
      double worth = StandIn::MarketPrice(offer.playerID, offer.enchant, offer.rank);
      double best = worth * std::max(MarketTerms::kBuyersPay, MarketTerms::kMarketPays) / 100;
      int fee = MarketTerms::kFee - StandIn::MostOf(StandIn::Benefit::MarketFee);
      mostBack = std::max(mostBack, best * (100 - fee) / 100 / offer.price);
    }
  }
  Circle::ExpectLoss(1, mostBack);
  EXPECT_GT(mostBack, 0);
}

TEST(NoCirclePays, SellingCardsWithAPremiumService) {
  using StandIn::MarketTerms;
  LoadTables();
  for (const ChargePremiumServicesTBLData& service : ChargePremiumServicesTypeTBL::Rows()) {
    SCOPED_TRACE(service.UID);
    int bonus = ChargePremiumServicesTypeTBL::GetValue(service.UID, ToInt(PremiumServiceKind::AuctionSellDiscount));
    double paid = MarketTerms::kBuyersPay / 100.0 * (100 - MarketTerms::kFee + bonus) / 100;
    EXPECT_LE(paid, Circle::kDearestSale);
    Circle::ExpectLoss(1, paid);
  }
}

TEST(NoCirclePays, SellingAScoutedPlayer) {
  using StandIn::MarketTerms;
  int fee = MarketTerms::kFee - StandIn::MostOf(StandIn::Benefit::MarketFee);
  Circle::ExpectLoss(StandIn::ScoutTerms::kLeast / 100.,
                     std::max(MarketTerms::kBuyersPay, MarketTerms::kMarketPays) * (100 - fee) / 10000.);
}
