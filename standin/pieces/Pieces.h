#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The pieces of players that a user has gathered, by player.
struct Pieces {
  /// Boxes name the event that their players belong to as their effect.
  static constexpr int runningEvent = 102;

  std::map<int, int> ofPlayer;
  KEPT(ofPlayer)
};

}  // namespace StandIn
