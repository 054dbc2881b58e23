#pragma once

#include <mutex>

namespace StandIn {

/// What the store has told the game server of the user's payments. Any thread may call it.
class Payments {
 public:
  /// Takes lines of an order, a space and a product, and answers with those orders that are settled. An order counts
  /// once, however often it is reported.
  std::string Report(std::string_view receipts);
  /// Settles the oldest open order and gives its product.
  std::optional<std::string> Settle();

 private:
  struct Order {
    std::string product;
    bool isSettled = false;
  };

  std::mutex mutex_;
  Map<std::string, Order> orders_;
};

}  // namespace StandIn
