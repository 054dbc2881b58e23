#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

struct Tutorials {
  std::set<int> completed;
  KEPT(completed)
};

}  // namespace StandIn
