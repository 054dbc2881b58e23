/*
 * Adds up a price and takes it from the user in one go, or not at all.
 */
#include "standin/growth/Bill.h"

#include "standin/growth/Materials.h"
#include "user/items/ItemTBL.h"

namespace StandIn {

void Bill::Add(const User& user, int itemID, int count) {
  const ItemTBLData* item = ItemTBL::Find(itemID);
  const auto* stack = FindIf(user.items, [&](const auto& entry) { return entry.second.itemID == itemID; });
  if (item && item->effectCategory() == ITEM_EFFECT_CATEGORY::GameMoney) {
    gold += count;
  } else if (item && item->effectCategory() == ITEM_EFFECT_CATEGORY::Cash) {
    cash += count;
  } else {
    // Stack 0 stands for an item that the user lacks, so TakeFrom() finds too few pieces and
    // refuses.
    piecesOfStack[stack ? stack->first : 0] += count;
  }
}

bool Bill::TakeFrom(User& user) const {
  auto isOwned = [&](const auto& entry) { return PiecesOf(user, entry.first) >= entry.second; };
  if (user.gold < gold || user.cash < cash || !std::ranges::all_of(piecesOfStack, isOwned)) return false;
  user.gold -= gold;
  user.cash -= cash;
  for (auto [stackID, count] : piecesOfStack) {
    // Used-up stacks are erased, not kept with a count of 0.
    if ((user.items[stackID].count -= count) < 1) user.items.erase(stackID);
  }
  return true;
}

}  // namespace StandIn
