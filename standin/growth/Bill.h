#pragma once

#include "standin/User.h"

namespace StandIn {

/// A price, in the three ways that the answers of card growth can tell.
struct Bill {
  /// The item may be gold or cash.
  void Add(const User& user, int itemID, int count);
  /// False, with nothing taken, when he cannot pay all of it.
  bool TakeFrom(User& user) const;

  int64_t gold = 0, cash = 0;
  std::map<int, int> piecesOfStack;
};

}  // namespace StandIn
