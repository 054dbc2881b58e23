#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The themes of the collection book whose reward the user has received.
struct Book {
  std::vector<int> rewarded;
  KEPT(rewarded)
};

}  // namespace StandIn
