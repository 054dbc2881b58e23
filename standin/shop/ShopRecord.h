#pragma once

#include "engine/base/Date.h"
#include "standin/agents/AgentVisit.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

struct Goods;

/// Counts a user's purchases of each product, because many products are limited.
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
  /// How many purchases count towards the product's limit. If all users share its stock, these include purchases by
  /// made-up users.
  int CountOf(const Goods& goods);
  /// How long until the product's sale ends, its agent comes or goes, or it can be taken again; 0 if nothing is due.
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
