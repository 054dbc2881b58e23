#include "modes/versus/records/VersusDescInfo.h"

#include "modes/versus/VersusUtility.h"
#include "user/items/ItemManager.h"

void VersusDescInfo::SetTicketCount(int count, int refillTime) {
  ticketCount = count;
  isInitialize = true;
  ticketRefillTime.Active(refillTime);

  // `count` is the sum of the free tickets and those in the inventory; the free ones are spent first. So if the
  // inventory holds more than `count`, no free ticket is left, and some from the inventory have been spent.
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
