#pragma once

#include "economy/items/ItemUnit.h"

class PacketRead;

/// Each item is listed once, with its whole amount.
void AddItemUnit(std::vector<ItemUnit>& list, const ItemUnit& item);

namespace Net::GProtocol {

std::vector<ItemUnit> ReadItemUnits(PacketRead& in);

}  // namespace Net::GProtocol
