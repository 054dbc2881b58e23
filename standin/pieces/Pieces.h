#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The pieces of players that a user has gathered, by player.
struct Pieces {
  std::map<int, int> ofPlayer;
  KEPT(ofPlayer)
};

}  // namespace StandIn
