#pragma once

#include "standin/Peers.h"
#include "tests/support/Caller.h"

/// Opens what the shop sells and adds up what comes out, to check whether it is worth its price:
///
///     TEST(WorthItsPrice, AGoldPack) { Buyer::ExpectFair(24'000, Buyer().WorthOf(kGoldPack)); }
class Buyer {
 public:
  /// What a player costs on the market at least, as a share of their price.
  static constexpr double kMarket = 1.05;
  /// The most that a purchase may be worth, as a multiple of its price; an offer that comes only once may be worth far
  /// more.
  static constexpr double kMostBack = 1.5, kMostOfOneOffer = 5;

  /// Fails if the price is over half more than the same costs elsewhere, or if the purchase is worth too much.
  static void ExpectFair(double price, double worth, double mostBack = kMostBack);

  Buyer();
  /// Returns in gold what the cheapest other way to the item costs: what comes out of it, or what the shop asks for it.
  double WorthOf(int itemID);

  StandIn::Peers peers;

 private:
  double Open(int itemID);
  /// Returns what everything that the user has is worth.
  double Appraise();
  void PickTheBest();

  Caller caller_{peers.game.port(), [this] { peers.Poll(); }};
  std::map<int, double> known_;
};
