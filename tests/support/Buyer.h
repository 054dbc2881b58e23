#pragma once

#include "standin/Peers.h"
#include "tests/support/Caller.h"

/// Opens what the shop sells and adds up what comes out, to check whether it is worth its price:
///
///     TEST(WorthItsPrice, AGoldPack) { Buyer::ExpectFair(24'000, Buyer().WorthOf(kGoldPack)); }
class Buyer {
 public:
  /// What a player costs on the market at least, as a multiple of his worth.
  static constexpr double kMarket = 1.05;
  /// The most that a purchase may be worth, as a multiple of its price; an offer that comes only once may be worth far
  /// more.
  static constexpr double kMostBack = 1.5, kMostOfOneOffer = 5;

  /// Fails if the price is more than one and a half times the worth, or the worth more than `mostBack` times the price.
  static void ExpectFair(double price, double worth, double mostBack = kMostBack);

  Buyer();
  /// Returns the item's worth in gold. An item that can be opened is worth its contents, any other what the same would
  /// cost elsewhere.
  double WorthOf(int itemID);

  StandIn::Peers peers;

 private:
  double Open(int itemID);
  /// Returns the worth of everything that the user has.
  double Appraise();
  void PickTheBest();

  Caller caller_{peers.game.port(), [this] { peers.Poll(); }};
  std::map<int, double> known_;
};
