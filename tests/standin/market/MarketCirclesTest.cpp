#include "cards/tables/PlayerTBL.h"
#include "standin/market/Market.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;

TEST(NoCirclePays, BuyingAndSellingOnTheMarket) {
  LoadTables();
  DateTime::SetNow(DateTime(2026, 6, 1, 12));
  Peers peers;
  Market market(peers, peers.user.userKey);
  double cheapest = std::numeric_limits<double>::max();
  for (const PlayerData& player : PlayerTBL::Rows()) {
    for (const Offer& offer : market.OffersOf(player.playerID)) {
      if (offer.count > 0)
        cheapest = std::min(cheapest, double(offer.price) / MarketPrice(player.playerID, offer.enchant, offer.rank));
    }
  }
  EXPECT_GE(cheapest, Circle::kCheapestCard);
  Circle::ExpectLoss(cheapest, Circle::kDearestSale);
  DateTime::SetNow(std::nullopt);
}
