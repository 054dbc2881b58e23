#pragma once

#include "cards/PlayerEnums.h"

namespace Match {

/// A player's place in his side's lineup.
struct LineupData {
  int playerID = 0, uniqueID = 0;
  int batter_idx = -1;
  PlayerPosition batter_pos = PlayerPosition::None;
  int pitcher_idx = -1;
  PlayerPosition pitcher_pos = PlayerPosition::None;
};

}  // namespace Match
