#include "modes/versus/records/VersusDescInfo.h"

#include "modes/versus/VersusUtility.h"

void VersusDescInfo::SetTicketCount(int count, int refillTime) {
  ticketCount = count;
  isInitialize = true;
  ticketRefillTime.Active(refillTime);
}

bool VersusDescInfo::isFull() const { return Versus::Utility::IsFullTicket(ticketCount); }

bool VersusDescInfo::Refill() {
  if (isFull() || !ticketRefillTime.isExpire()) return false;
  ++ticketCount;
  ticketRefillTime.Active(Versus::Utility::ticketRefilleTime());
  return isInitialize;
}
