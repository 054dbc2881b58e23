#pragma once

#include "user/items/ItemUnit.h"

class PacketRead;

/// Adds the item to the list; if it is already there, only its amount grows.
void AddItemUnit(std::vector<ItemUnit>& list, const ItemUnit& item);

namespace Net::GProtocol {

std::vector<ItemUnit> ReadItemUnits(PacketRead& in);

}  // namespace Net::GProtocol
