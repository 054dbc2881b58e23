#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/MarketTables.h"
#include "standin/buffs/Benefits.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "standin/scout/Scouts.h"
#include "tests/support/Caller.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"
#include "user/passes/ChargePremiumServicesTypeTBL.h"

// A circle means buying something and turning it back into gold. Nobody may make a profit that way.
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

TEST(NoCirclePays, MovingMoneyBetweenTeamsByTradingACardToAndFro) {
  using T = StandIn::MarketTerms;
  auto paidFor = [](int price) { return price * (100 - T::kFee) / 100.0; };
  // The second team buys the card as dearly as possible, and sells it back as cheaply.
  double spent = T::kHighestPrice - paidFor(T::kLowestPrice), arrived = paidFor(T::kHighestPrice) - T::kLowestPrice;
  EXPECT_LE(arrived, spent / 3);
}

TEST(NoCirclePays, SellingACardThatWasTakenForPremiumTickets) {
  using enum PROTOCOL_TYPE;
  constexpr int kTicket = 272, kGold = 15 * Circle::kDiamond;
  LoadTables();
  StandIn::Peers peers;
  Caller caller(peers.game.port(), [&] { peers.Poll(); });
  peers.user.FieldTeam("Traders", 1, 1);
  peers.game.session().SignIn(peers.user);
  int taken = 0;
  for (const PlayerData* player : PlayerTBL::FindRows([](const PlayerData& row) { return row.isRetired != 0; })) {
    for (int rank = 0; rank <= kMaxRank; ++rank) {
      StandIn::User& user = peers.user;
      auto& mails = user.Of<StandIn::Mails>().held;
      mails.clear();
      int tickets = 0, overall = PlayerFactory::BuildNewCard(player->playerID, 1, rank)->overall();
      for (const MarketPremiumTBLData& band : MarketPremiumTBL::Rows()) {
        if (band.nPlayerOvrMin <= overall) tickets = band.nItemValue;
      }
      int stack = user.AddItem(kTicket, tickets).uniqueID;
      caller.Ask(R_MARKET_CARD_DIRECT_BUY, /*premium*/ true, player->playerID, tickets, uint8_t{1}, uint8_t(rank),
                 stack);
      if (mails.empty()) continue;
      ++taken;
      Circle::ExpectLoss(tickets * kGold, Circle::kDearestSale * StandIn::MarketPrice(player->playerID, 1, rank));
    }
  }
  EXPECT_GT(taken, 0);
}

TEST(NoCirclePays, SellingAScoutedPlayer) {
  using StandIn::MarketTerms;
  int fee = MarketTerms::kFee - StandIn::MostOf(StandIn::Benefit::MarketFee);
  Circle::ExpectLoss(StandIn::ScoutTerms::kLeast / 100.,
                     std::max(MarketTerms::kBuyersPay, MarketTerms::kMarketPays) * (100 - fee) / 10000.);
}
