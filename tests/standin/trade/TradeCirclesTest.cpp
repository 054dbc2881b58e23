#include "cards/tables/PlayerTBL.h"
#include "standin/Peers.h"
#include "standin/trade/Trades.h"
#include "team/trade/TradeTables.h"
#include "tests/support/Caller.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;

namespace {

/// A user who buys cards, trades them, and sells the best card that is offered in return.
class ClubThatTrades {
 public:
  ClubThatTrades() {
    peers.user.FieldTeam("Traders", 1, 1);
    peers.game.session().SignIn(peers.user);
  }

  /// The part of the spent gold that comes back, on average.
  double Back(const PlayerData& design, int count) {
    constexpr int kTrades = 60;
    double spent = 0, back = 0;
    for (int trade = 0; trade < kTrades; ++trade) {
      User& user = peers.users.Edit(peers.user.userKey);
      int64_t gold = user.gold = 1'000'000;
      std::vector<int> ids;
      for (int card = 0; card < count; ++card) {
        ids.push_back(user.AddCard(design.playerID).uniqueID);
        spent += Circle::kCheapestCard * MarketPrice(design.playerID, 1, 0);
      }
      uint8_t result = caller
                           .Ask(PROTOCOL_TYPE::R_TEAMCARD_TRADE, /*offerUp*/ false, /*overallUp*/ true, uint8_t{0},
                                uint8_t{0}, Counted<uint8_t>(ids))
                           .ReadByte();
      if (result != 0) throw GameError(Format("trade refused: {0}", result));
      auto deal = std::exchange(user.Of<Trades>().players, {});
      EXPECT_FALSE(FindIf(deal.offers, [&](const Card& card) { return card.playerID == design.playerID; }));
      back += Circle::kDearestSale * std::ranges::max(deal.offers, {}, &Card::price).price;
      spent += gold - user.gold;
    }
    return back / spent;
  }

 private:
  Peers peers;
  Caller caller{peers.game.port(), [this] { peers.Poll(); }};
};

}  // namespace

// A circle means buying something and turning it back into gold. Nobody may make a profit that way.
TEST(NoCirclePays, TradingInBoughtCards) {
  LoadTables();
  ClubThatTrades trader;
  double mostBack = 0;
  for (const auto& range : ManageTradeOfferOverallTBL::Rows()) {
    // The rarer kinds cost far more than they bring, so they are left out.
    if (range.playerKind != 1 && range.playerKind != 3) continue;
    const PlayerData* cheapest = nullptr;
    for (const PlayerData* player : PlayerTBL::FindRows(&PlayerData::kind, range.playerKind)) {
      int overall = player->playerStatus / 7;
      bool isInRange = range.averageOverallMin <= overall && overall <= range.averageOverallMax;
      if (isInRange && (!cheapest || player->playerStatus < cheapest->playerStatus)) cheapest = player;
    }
    for (int count : {3, 6, 9}) mostBack = std::max(mostBack, cheapest ? trader.Back(*cheapest, count) : 0);
  }
  Circle::ExpectLoss(1, mostBack);
}
