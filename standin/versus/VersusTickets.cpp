#include "standin/versus/VersusTickets.h"

#include "modes/versus/VersusUtility.h"
#include "standin/Peers.h"
#include "standin/Seconds.h"
#include "standin/versus/VersusLobby.h"
#include "user/items/ItemTBL.h"

using namespace Versus::Utility;

namespace StandIn {

VersusTickets::VersusTickets(Peers& peers, int userKey)
    : user_(peers.users.Edit(userKey)), record_(VersusRecordOf(peers, userKey)) {
  // A new user gets the full number of free tickets, even if there are already some in their inventory.
  if (record_.nextTicketAt == DateTime()) record_.tickets = maxTicketCount();
  for (; !isFull() && record_.nextTicketAt <= DateTime::UtcNow(); ++record_.tickets)
    record_.nextTicketAt = record_.nextTicketAt.AddSeconds(ticketRefilleTime());
}

bool VersusTickets::isFull() const { return IsFullTicket(count()); }

int VersusTickets::count() const {
  int count = record_.tickets;
  for (const auto& [uniqueID, item] : user_.items) {
    const ItemTBLData* data = ItemTBL::Find(item.itemID);
    if (data && data->effectCategory() == ITEM_EFFECT_CATEGORY::VersusTicket) count += item.count;
  }
  return count;
}

int VersusTickets::secondsToNext() const { return isFull() ? 0 : SecondsUntil(record_.nextTicketAt); }

void VersusTickets::Spend() {
  if (isFull()) record_.nextTicketAt = DateTime::UtcNow().AddSeconds(ticketRefilleTime());
  if (record_.tickets > 0) return void(--record_.tickets);
  for (const auto& [uniqueID, item] : user_.items) {
    if (user_.Spend(uniqueID, ITEM_EFFECT_CATEGORY::VersusTicket, 1)) return;
  }
}

}  // namespace StandIn
