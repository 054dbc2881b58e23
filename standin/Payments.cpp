#include "standin/Payments.h"

namespace StandIn {

std::string Payments::Report(std::string_view receipts) {
  std::lock_guard lock(mutex_);
  std::string settled;
  for (const std::string& line : Split(receipts, '\n')) {
    std::vector<std::string> words = Split(line, ' ');
    if (words.size() != 2) continue;
    if (!orders_.Contains(words[0])) orders_.Add(words[0], {words[1]});
    if (orders_[words[0]].isSettled) settled += words[0] + "\n";
  }
  return settled;
}

std::optional<std::string> Payments::Settle() {
  std::lock_guard lock(mutex_);
  for (auto& [id, order] : orders_) {
    if (!std::exchange(order.isSettled, true)) return order.product;
  }
  return std::nullopt;
}

}  // namespace StandIn
