#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// What the store has told the game server of one user's payments. An order is settled once the user has got its
/// product.
struct Payments {
  struct Order {
    std::string id, product;
    bool isSettled = false;
    KEPT(id, product, isSettled)
  };

  /// Reads lines with an order and a product each, and returns those orders that are settled. An order counts once,
  /// however often it is reported.
  std::string Report(std::string_view receipts);
  /// Settles the oldest open order and returns its product.
  std::optional<std::string> Settle();

  std::vector<Order> orders;
  KEPT(orders)
};

}  // namespace StandIn
