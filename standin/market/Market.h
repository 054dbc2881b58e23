#pragma once

#include "standin/Peers.h"

namespace StandIn {

/// Copies of one version of a player that are offered at the same price.
struct MarketOffer {
  int playerID = 0, enchant = 1, rank = 0, count = 0;
  int64_t price = 0;
  KEPT(playerID, enchant, rank, count, price)
};

/// As answers list it, below its player.
void WriteVersion(PacketWriter& out, const MarketOffer& offer);

/// A card that a user has put on the market. It belongs to nobody until it is sold or taken back.
struct Listing {
  /// As the client numbers them.
  enum State { kOnSale, kUnsold, kSold };

  int seller = 0;
  Card card;
  int64_t price = 0;
  DateTime endsAt;
  /// When a made-up buyer comes for it, unless somebody was faster.
  DateTime soldAt = DateTime::Max();
  int state = kOnSale;
  KEPT(seller, card, price, endsAt, soldAt, state)
};

/// A user's, in one of those states.
uint8_t CountListings(Peers& peers, int seller, Listing::State state);

/// What a seller gets: in percent of a card's worth, and the fee in percent of that.
struct MarketTerms {
  static constexpr int kBuyersPay = 90, kMarketPays = 75, kFee = 10;
  /// What he may ask. Two users who sell each other a card to and fro could else move all their gold to one team.
  static constexpr int kLowestPrice = 90, kHighestPrice = 110;
};

/// What an event adds when he cashes in, in percent. With what else he gets, half of every fee stays.
int EventBonus(const Peers& peers, const User& user);

/// What the market remembers besides the listings.
struct MarketBook {
  int lastTradeNo = 0;
  /// The made-up offers that were bought in this hour.
  int64_t hour = 0;
  std::vector<MarketOffer> bought;
  KEPT(lastTradeNo, hour, bought)
};

/// The market as one user finds it now: what made-up sellers offer in this hour, and the listings of other people.
class Market {
 public:
  /// 105 to 130 percent of a card's worth, up to this enchant level. Nothing for a card that has no market.
  static constexpr int kHighestEnchant = 3;

  Market(Peers& peers, int userKey);

  /// Every version, from the lowest price up; one that nobody offers has a count of 0, and the price
  /// at which it was last bought, or its usual one.
  std::vector<MarketOffer> OffersOf(int playerID) const;
  /// 0 while nobody offers him.
  int64_t LowestPriceOf(int playerID) const;
  /// The players whom the market shows by itself.
  std::vector<int> Showcase() const;
  /// Takes one copy out of such an offer; the seller gets his due.
  void Take(const MarketOffer& offer);

 private:
  std::span<const MarketOffer> BoughtThisHour() const;
  std::vector<MarketOffer> MadeUpOffersOf(int playerID) const;

  Peers& peers_;
  int64_t hour_;
  std::multimap<int, int> listings_;
};

/// Sells or ends the listings whose time has come, and tells their sellers.
void SettleListings(Peers& peers);
int NewTradeNo(Peers& peers);

/// What the market keeps for a user.
struct MarketUser {
  struct Purchase {
    int64_t tradeNo = 0, price = 0;
    int playerID = 0, enchant = 1, rank = 0;
    KEPT(tradeNo, price, playerID, enchant, rank)
  };

  std::vector<int> favorites;
  /// The newest first.
  std::vector<Purchase> purchases;
  KEPT(favorites, purchases)
};

}  // namespace StandIn
