#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The collection book has themes, each a list of cards to own. These are the themes whose reward the user has
/// received.
struct Book {
  std::vector<int> rewarded;
  KEPT(rewarded)
};

}  // namespace StandIn
