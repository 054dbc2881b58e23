#pragma once

#include "standin/Peers.h"

namespace StandIn {

/// Copies of one player's card, all with the same enchant level and rank, that are offered at the same price.
struct MarketOffer {
  int playerID = 0, enchant = 1, rank = 0, count = 0;
  int64_t price = 0;
  KEPT(playerID, enchant, rank, count, price)
};

/// Writes an offer without its player, for a list of the offers of one player.
void WriteVersion(PacketWriter& out, const MarketOffer& offer);

/// A card that a user has put on the market. It belongs to nobody until it is sold or taken back.
struct Listing {
  /// The client knows the states by these numbers.
  enum State { kOnSale, kUnsold, kSold };

  int seller = 0;
  Card card;
  int64_t price = 0;
  DateTime endsAt;
  /// When a made-up buyer takes it, unless somebody is faster.
  DateTime soldAt = DateTime::Max();
  int state = kOnSale;
  KEPT(seller, card, price, endsAt, soldAt, state)
};

/// How many of the seller's cards are in that state.
uint8_t CountListings(Peers& peers, int seller, Listing::State state);
/// How many cards the user may have on sale at a time.
uint8_t MostOnSale(const User& user);

/// `kBuyersPay` is the most that made-up buyers pay, and `kMarketPays` what the market itself pays at once, both in
/// percent of the card's worth. `kFee` is what the market keeps, in percent of the price.
struct MarketTerms {
  static constexpr int kBuyersPay = 90, kMarketPays = 75, kFee = 10;
  /// The lowest and the highest price that a seller may ask, in percent of the card's worth. Without these limits, two
  /// users could move all their gold to one team by selling each other a card to and fro.
  static constexpr int kLowestPrice = 90, kHighestPrice = 110;
};

/// What an event adds when the user collects the money for a sale, in percent. It is limited so that, with all other
/// benefits, half of every fee remains.
int EventBonus(const Peers& peers, const User& user);

/// What the market remembers besides the listings.
struct MarketBook {
  int lastTradeNo = 0;
  /// The made-up offers that were bought in this hour.
  int64_t hour = 0;
  std::vector<MarketOffer> bought;
  KEPT(lastTradeNo, hour, bought)
};

/// The market as one user finds it now: what made-up sellers offer in this hour, and the cards that other users have
/// listed.
class Market {
 public:
  /// Made-up sellers have cards up to this enchant level, and ask 105 to 130 percent of their worth.
  static constexpr int kHighestEnchant = 3;

  Market(Peers& peers, int userKey);

  /// What is offered of the player's card, sorted by enchant level, rank and price. For each level up to
  /// `kHighestEnchant` that nobody offers, there is an entry with a count of 0. Its price is the last one that was paid
  /// in this hour, or the usual one.
  std::vector<MarketOffer> OffersOf(int playerID) const;
  /// 0 if nobody offers the player.
  int64_t LowestPriceOf(int playerID) const;
  /// The players whom the market shows before the user has searched.
  std::vector<int> Showcase() const;
  /// Takes one copy out of that offer; if a user has listed it, it counts as sold.
  void Take(const MarketOffer& offer);

 private:
  std::span<const MarketOffer> BoughtThisHour() const;
  std::vector<MarketOffer> MadeUpOffersOf(int playerID) const;

  Peers& peers_;
  int64_t hour_;
  std::multimap<int, int> listings_;
};

/// Ends the listings whose time is over, and sells those for which a made-up buyer has come. Tells the sellers what was
/// sold.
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
