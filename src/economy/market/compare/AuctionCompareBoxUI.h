#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/boxes/NotOpenYet.h"

/// Two cards of the same person side by side.
// Partial: only the entry that the market calls.
class AuctionCompareBoxUI {
 public:
  /// With the lowest price of every card of that person.
  static void Open(int /*playerID*/, const std::vector<Auction::DefaultInfo>& /*prices*/) { ShowNotOpenYet(); }
};
