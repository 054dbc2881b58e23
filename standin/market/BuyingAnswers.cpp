/*
 * Answers users who look at prices, buy cards and keep a list of favorites. Handlers that need
 * offers build a Market for the session's user, so they see settled listings and not the user's
 * own; the others work from MarketPrice() alone. A purchase ties everything together: it takes a
 * copy from the market, pays with the user's gold, sends the card by mail and notes the trade in
 * MarketUser, from where the history is read.
 */
#include "app/tables/constants/GameCommonTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/AuctionMessages.h"
#include "standin/Answer.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "standin/trade/Trades.h"

using namespace StandIn;

namespace {

// Gives the date as one number: 5 March 2024 becomes 20240305.
int DateBefore(int days) {
  DateTime day = DateTime::Now().AddDays(-days);
  return day.year() * 10000 + day.month() * 100 + day.day();
}

/// Writes made-up prices for the six days before today, each from 90 to 130 percent of the card's worth.
auto PastDays(int playerID, int64_t worth) {
  return [=](PacketWriter& out) {
    constexpr uint8_t kDays = 6;
    out.Write(kDays);
    for (int ago = kDays; ago > 0; --ago) {
      // Depends only on the player and the date, so a day keeps its percentage however often the
      // graph is opened. For player 1234 on 20240305, (234 + 344085185) % 41 is 12, which gives
      // 102 percent.
      int percent = 90 + (playerID % 1000 + DateBefore(ago) * 17) % 41;
      out.Write(DateBefore(ago), worth * percent / 100);
    }
  };
}

/// The lowest price of each of these players.
auto LowestPrices(Session& session, const std::vector<int>& playerIDs) {
  std::vector<std::pair<int, int64_t>> prices;
  // One Market serves the whole list, so all prices belong to the same hour.
  Market market(session.peers(), session.userKey);
  for (int playerID : playerIDs) prices.emplace_back(playerID, market.LowestPriceOf(playerID));
  return [prices](PacketWriter& out) {
    out.Write(
        Counted<uint8_t>(prices, [](PacketWriter& it, const auto& price) { it.Write(price.first, price.second); }));
  };
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_AUCTION_INITIAL_LIST) {
  session.Reply(Counted<uint8_t>(Market(session.peers(), session.userKey).Showcase()));
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_BASEPRICE) {
  // Read in a statement of its own, because the byte after the IDs is read as an argument below
  // and C++ doesn't fix the order of arguments.
  auto playerIDs = in.ReadIDs();
  session.Reply(LowestPrices(session, playerIDs), /*as asked*/ in.ReadByte());
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_CARD_PRICE_DIFF) { session.Reply(LowestPrices(session, in.ReadIDs())); }

ANSWER(PROTOCOL_TYPE::R_AUCTION_GOODS_GRAPH) {
  int playerID;
  uint8_t enchant, rank;
  in.Into(playerID, enchant, rank);
  int64_t worth = MarketPrice(playerID, enchant, rank);
  // These are the offers for the player in every version, not just the one asked for.
  auto offers = Market(session.peers(), session.userKey).OffersOf(playerID);
  session.Reply(/*result*/ 0, playerID, enchant, DateBefore(0), worth, Counted<uint8_t>(offers, WriteVersion),
                PastDays(playerID, worth), rank);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_WEEKLY_PRICE) {
  int playerID;
  uint8_t enchant, rank;
  in.Into(playerID, enchant, rank);
  int64_t worth = MarketPrice(playerID, enchant, rank);
  session.Reply(/*result*/ 0, playerID, enchant, worth, DateBefore(0), PastDays(playerID, worth), rank);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_BASEPRICE_EX) {
  // The braces matter: they make the reads run from left to right, which parentheses would not.
  auto keys = in.ReadList<int16_t>([&] { return std::tuple{in.ReadInt32(), in.ReadByte(), in.ReadByte()}; });
  session.Reply(Counted<int16_t>(keys, [&](PacketWriter& out, const auto& key) {
    auto [playerID, enchant, rank] = key;
    out.Write(playerID, enchant, MarketPrice(playerID, enchant, rank), /*seconds*/ 600, rank);
  }));
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_BUY) {
  using enum Net::GProtocol::MarketRefusal;
  int playerID;
  uint8_t enchant, rank;
  int64_t price;
  in.Into(playerID, enchant, price, rank);

  Market market(session.peers(), session.userKey);
  auto offers = market.OffersOf(playerID);
  // OffersOf() also returns entries with a count of 0 for versions that nobody offers. They only
  // carry a price and must not be bought.
  std::erase_if(offers,
                [&](const MarketOffer& it) { return it.count < 1 || it.enchant != enchant || it.rank != rank; });
  if (offers.empty()) return session.Reply(NoLongerOnSale);
  // The price must match exactly, so the user pays what the client showed or nothing. All refusals
  // come before the first change.
  const MarketOffer* offer = FindIf(offers, [&](const MarketOffer& it) { return it.price == price; });
  if (!offer) return session.Reply(PriceChanged);
  User& user = session.user();
  if (user.gold < price) return session.Reply(TooLittleGold);

  market.Take(*offer);
  user.gold -= price;
  // The buyer gets a newly made card with its own play style, also if a user had listed the one
  // that is sold.
  Card card{.playerID = playerID, .playStyle = DrawPlayStyle(session.peers())};
  card.SetGrowth(enchant, rank);
  SendMail(user, card, MailKind::Purchase);
  int64_t tradeNo = NewTradeNo(session.peers());
  // The history writes its count as a uint8_t, so this must not go above 255.
  constexpr size_t kMostPurchases = 100;
  auto& purchases = user.Of<MarketUser>().purchases;
  // New purchases go to the front, so cutting the list to size drops the oldest.
  purchases.insert(purchases.begin(), {tradeNo, price, playerID, enchant, rank});
  if (purchases.size() > kMostPurchases) purchases.resize(kMostPurchases);
  session.Reply(/*result*/ 0, tradeNo, playerID, enchant, price, user.gold, rank);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_BUY_HISTORY) {
  session.Reply(/*result*/ 0, Counted<uint8_t>(session.user().Of<MarketUser>().purchases,
                                               [](PacketWriter& out, const MarketUser::Purchase& it) {
                                                 out.Write(it.tradeNo, it.playerID, uint8_t(it.enchant), it.price,
                                                           uint8_t(it.rank));
                                               }));
}

ANSWER(PROTOCOL_TYPE::N_FAVORITE_ADD) {
  auto& favorites = session.user().Of<MarketUser>().favorites;
  int playerID = in.ReadInt32();
  // A full list, an unknown player and a duplicate are passed over without an answer.
  bool hasRoom = Count(favorites) < GameCommonTBL::GetData(GameCommonData::Auction_FavoriteCountMax);
  if (hasRoom && PlayerTBL::GetData(playerID) && !Contains(favorites, playerID)) favorites.push_back(playerID);
}

ANSWER(PROTOCOL_TYPE::N_FAVORITE_REMOVE) { std::erase(session.user().Of<MarketUser>().favorites, in.ReadInt32()); }
