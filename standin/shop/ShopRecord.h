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
    /// The next free one.
    DateTime readyAt = {};
    /// The count begins anew.
    DateTime renewsAt = DateTime::Max();
    KEPT(count, readyAt, renewsAt)
  };

  /// As of now.
  const Use& UseOf(const Goods& goods);
  /// What the limit counts, the purchases of others included.
  int CountOf(const Goods& goods);
  /// Until the sale ends, or the next free one comes; 0 without either.
  int SecondsLeft(const Goods& goods);
  /// Sold out, or bought as often as he may.
  bool IsExhausted(const Goods& goods);
  /// For a product that is free from time to time.
  bool IsReady(const Goods& goods);
  void CountPurchase(const Goods& goods);
  /// The packages of the chain that he has bought.
  int ChainSteps();

  std::map<int, Use> uses;
  std::map<int, AgentVisit> agents;
  bool hasSeenShop = false;
  KEPT(uses, agents, hasSeenShop)
};

}  // namespace StandIn
