#pragma once

#include "economy/items/ItemUnit.h"
#include "net/PacketWriter.h"

namespace StandIn {

/// As the answers list what a game or a week has brought; `items` must last until it is written.
inline auto Items(const std::vector<ItemUnit>& items) {
  return Counted<uint8_t>(items, [](PacketWriter& out, ItemUnit item) { out.Write(item.itemID, int(item.itemCount)); });
}

}  // namespace StandIn
