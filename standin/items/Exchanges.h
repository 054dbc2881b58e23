#pragma once

#include "economy/items/exchange/ItemExchangeTBL.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

/// How often a user has made each exchange, in which they give some items for another one.
struct Exchanges {
  /// This week's offer, which is not in the client's table.
  static const ItemExchangeTBLData weekly;

  /// Allows the weekly exchange again once a new week has begun.
  void Renew();

  /// Keyed by the id of the offer.
  std::map<int, int> made;
  int weekNo = 0;
  KEPT(made, weekNo)
};

}  // namespace StandIn
