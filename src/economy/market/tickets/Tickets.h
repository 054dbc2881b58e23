#pragma once

#include "economy/market/AuctionRecords.h"

namespace Auction {

int TicketsHeld(bool isPremium);
/// Asks the server for a card in exchange for so many tickets. Without any such ticket nothing happens.
void TakeForTickets(bool isPremium, const DefaultInfo& card, int ticketCount);

}  // namespace Auction
