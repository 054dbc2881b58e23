#include "user/items/ItemLists.h"

#include "net/PacketRead.h"

void AddItemUnit(std::vector<ItemUnit>& list, const ItemUnit& item) {
  ItemUnit* same = FindIf(list, [&](const ItemUnit& each) { return each.itemID == item.itemID; });
  (same ? *same : list.emplace_back(ItemUnit{item.itemID})).itemCount += item.itemCount;
}

std::vector<ItemUnit> Net::GProtocol::ReadItemUnits(PacketRead& in) {
  return in.ReadList([&] { return ItemUnit{in.ReadInt32(), in.ReadInt32()}; });
}
