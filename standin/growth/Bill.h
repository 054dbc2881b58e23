#pragma once

#include "standin/User.h"

namespace StandIn {

/// A price in gold, diamonds and items, as the answers of card growth report it.
struct Bill {
  /// Adds `count` of an item to the price; gold and diamonds are items, too.
  void Add(const User& user, int itemID, int count);
  /// False, with nothing taken, if the user can't pay all of it.
  bool TakeFrom(User& user) const;

  int64_t gold = 0, cash = 0;
  std::map<int, int> piecesOfStack;
};

}  // namespace StandIn
