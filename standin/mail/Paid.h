#pragma once

#include "standin/Answer.h"
#include "user/items/ItemUnit.h"

// The parts of an answer that report a payment.

namespace StandIn {

/// `items` must exist until the answer is written.
inline auto Units(const std::vector<ItemUnit>& items) {
  return Counted<uint8_t>(items, [](PacketWriter& out, ItemUnit item) { out.Write(item.itemID, int(item.itemCount)); });
}

inline auto Balances(const User& user) {
  return [&user](PacketWriter& out) { out.Write(user.gold, user.cash, user.mileage); };
}

}  // namespace StandIn
