#pragma once

#include "engine/base/Date.h"
#include "standin/agents/AgentVisit.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

struct Goods;

/// How far a user has used the limits of the shop's products.
struct ShopRecord {
  struct Use {
    int count = 0;
    /// When the next free one can be taken.
    DateTime readyAt = {};
    /// When the count starts over.
    DateTime renewsAt = DateTime::Max();
    KEPT(count, readyAt, renewsAt)
  };

  /// The user's purchases of that product, as far as they count now.
  const Use& UseOf(const Goods& goods);
  /// What the limit counts, the purchases of others included.
  int CountOf(const Goods& goods);
  /// How long until the sale ends, or the next free one comes; 0 without either.
  int SecondsLeft(const Goods& goods);
  /// True if it is sold out, or the user has bought it as often as they may.
  bool IsExhausted(const Goods& goods);
  /// True if a product that is free from time to time can be taken now.
  bool IsReady(const Goods& goods);
  void CountPurchase(const Goods& goods);
  /// How many packages of the chain the user has bought. They are sold only one after the other.
  int ChainSteps();

  std::map<int, Use> uses;
  std::map<int, AgentVisit> agents;
  bool hasSeenShop = false;
  KEPT(uses, agents, hasSeenShop)
};

}  // namespace StandIn
