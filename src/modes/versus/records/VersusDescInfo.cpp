#include "modes/versus/records/VersusDescInfo.h"

#include "economy/items/ItemManager.h"
#include "modes/versus/VersusUtility.h"

void VersusDescInfo::SetTicketCount(int count, int refillTime) {
  ticketCount = count;
  isInitialize = true;
  ticketRefillTime.Active(refillTime);

  // Free tickets are spent first, so if fewer are left than the inventory holds, the missing ones were taken from it.
  ItemManager& items = ItemManager::Inst();
  Ptr<ItemData> stack = items.GetItemByEffCategory(ITEM_EFFECT_CATEGORY::VersusTicket);
  if (stack && stack->nStackCount > count) items.ChangeItemCount(stack->nUniqueID, count);
}

bool VersusDescInfo::isFull() const { return Versus::Utility::IsFullTicket(ticketCount); }

bool VersusDescInfo::Refill() {
  if (isFull() || !ticketRefillTime.isExpire()) return false;
  ++ticketCount;
  ticketRefillTime.Active(Versus::Utility::ticketRefilleTime());
  return isInitialize;
}
