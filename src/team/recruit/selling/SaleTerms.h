#pragma once

#include "economy/market/AuctionRecords.h"

namespace Auction {

/// The fee for putting a card up for sale at the price that its owner asks.
int64_t ListingFeeOf(const DefaultRegistInfo& listing);

/// What the seller gets for sold cards.
struct Proceeds {
  int64_t paid() const { return price - fee + bonus + eventBonus; }

  int feePercent = 0, bonusPercent = 0, eventPercent = 0;
  int64_t price = 0;
  int64_t fee = 0;
  /// What the user's premium service adds.
  int64_t bonus = 0;
  /// What an event adds: for one sold card a percentage of its price, for several a percentage of the fee.
  int64_t eventBonus = 0;
};

Proceeds ProceedsOf(const std::vector<DefaultInfo>& sold, int eventPercent);

}  // namespace Auction
