#pragma once

#include "standin/User.h"

namespace StandIn {

class Peers;

/// The cards that the shop offers a user today. One payment in the store brings one of them.
struct TodayPlayers {
  static constexpr int kMostAdverts = 3;

  /// Picks other players once a new day has begun.
  void Renew(Peers& peers);
  void DrawOthers(Peers& peers);
  bool isSoldOut() const { return bought.size() == cards.size(); }
  /// Returns a random one of those that were not bought yet.
  Card Sell(Peers& peers);

  std::vector<Card> cards;
  /// The indices in `cards` of those that were bought.
  std::vector<int> bought;
  int dayNo = 0, adverts = 0;
  KEPT(cards, bought, dayNo, adverts)
};

}  // namespace StandIn
