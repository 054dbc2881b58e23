#pragma once

#include "economy/shop/GoodsTypes.h"
#include "engine/base/Date.h"
#include "standin/cards/Cards.h"

namespace StandIn {

class Peers;
struct Goods;

/// A card agent comes to a user with a hand of players, and leaves after an hour. The user can have some of them
/// exchanged for others, and then buys all of them or none.
struct AgentVisit {
  static constexpr int kHand = 5;

  static AgentVisit Begin(Peers& peers, const Goods& goods);

  bool isHere() const { return !hand.empty() && leavesAt > DateTime::UtcNow(); }
  bool isAway() const { return !isHere() && returnsAt > DateTime::UtcNow(); }
  GoodsState state() const { return isHere() ? GoodsState::Ing : isAway() ? GoodsState::CoolTime : GoodsState::None; }
  /// Hands the agent's players to the buyer; the agent leaves.
  std::vector<Card> Sell(const Goods& goods);

  std::vector<Card> hand;
  /// The players whom the user has kept out of the last exchange, by their places, which count from 1.
  std::vector<int> protectedSlots;
  int exchanges = 0;
  DateTime leavesAt = {}, returnsAt = {};
  KEPT(hand, protectedSlots, exchanges, leavesAt, returnsAt)
};

}  // namespace StandIn
