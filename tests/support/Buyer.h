#pragma once

#include "standin/Peers.h"
#include "tests/support/Caller.h"

/// Somebody who opens what he has bought, to see whether it was worth its price:
///
///     TEST(WorthItsPrice, AGoldPack) { Buyer::ExpectFair(24'000, Buyer().WorthOf(kGoldPack)); }
class Buyer {
 public:
  /// Of its worth: what a player costs on the market at least.
  static constexpr double kMarket = 1.05;
  /// What a purchase brings at most of its price; an offer that comes once may bring far more.
  static constexpr double kMostBack = 1.5, kMostOfOneOffer = 5;

  /// Nobody pays over half more than the same costs elsewhere.
  static void ExpectFair(double price, double worth, double mostBack = kMostBack);

  Buyer();
  /// What the cheapest other way to the item costs, in gold: the cards, goods and money that come out of it, or what
  /// the shop asks for it.
  double WorthOf(int itemID);

  StandIn::Peers peers;

 private:
  double Open(int itemID);
  /// Of all that he has.
  double Appraise();
  void PickTheBest();

  Caller caller_{peers.game.port(), [this] { peers.Poll(); }};
  std::map<int, double> known_;
};
