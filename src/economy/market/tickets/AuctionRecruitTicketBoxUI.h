#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/boxes/NotOpenYet.h"

/// Asks which tickets shall pay for a card.
// Partial: only the entry that the market calls.
class AuctionRecruitTicketBoxUI {
 public:
  static void Open(const Auction::RecruitTicketInfo& /*ticket*/) { ShowNotOpenYet(); }
  static void Close() { SkipNotOpenYet(); }
};
