#pragma once

#include "economy/items/exchange/ItemExchangeTBL.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

/// How often the user has made each exchange.
struct Exchanges {
  /// This week's offer. It is not in the client's table.
  static const ItemExchangeTBLData weekly;

  /// Each week it can be made anew.
  void Renew();

  /// By offer.
  std::map<int, int> made;
  int weekNo = 0;
  KEPT(made, weekNo)
};

}  // namespace StandIn
