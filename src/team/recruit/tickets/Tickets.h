#pragma once

#include "economy/market/AuctionRecords.h"

namespace Auction {

int TicketsHeld(bool isPremium);
/// Asks the server for a card in exchange for that many tickets. Does nothing if the user has none of that kind.
void TakeForTickets(bool isPremium, const DefaultInfo& card, int ticketCount);

}  // namespace Auction
