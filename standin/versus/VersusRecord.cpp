#include "standin/versus/VersusRecord.h"

#include "modes/versus/VersusUtility.h"
#include "standin/Seconds.h"
#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(VersusRecord)

using namespace Versus::Utility;

namespace StandIn {

void VersusRecord::RefillTickets() {
  for (; !IsFullTicket(tickets) && nextTicketAt <= DateTime::UtcNow(); ++tickets)
    nextTicketAt = nextTicketAt.AddSeconds(ticketRefilleTime());
}

void VersusRecord::SpendTicket() {
  if (IsFullTicket(tickets)) nextTicketAt = DateTime::UtcNow().AddSeconds(ticketRefilleTime());
  tickets = std::max(tickets - 1, 0);
}

int VersusRecord::secondsToNextTicket() const { return IsFullTicket(tickets) ? 0 : SecondsUntil(nextTicketAt); }

}  // namespace StandIn
