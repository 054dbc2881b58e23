#include "standin/store/Payments.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Payments)

namespace StandIn {

std::string Payments::Report(std::string_view receipts) {
  std::string settled;
  for (const std::string& line : Split(receipts, '\n')) {
    std::vector<std::string> words = Split(line, ' ');
    if (words.size() != 2) continue;
    const Order* known = FindIf(orders, [&](const Order& order) { return order.id == words[0]; });
    if (known && known->isSettled) settled += words[0] + "\n";
    if (!known) orders.push_back({words[0], words[1]});
  }
  return settled;
}

std::optional<std::string> Payments::Settle() {
  for (Order& order : orders) {
    if (!std::exchange(order.isSettled, true)) return order.product;
  }
  return std::nullopt;
}

}  // namespace StandIn
