#pragma once

#include "match/core/MatchTypes.h"

namespace Match {

/// What a mode sets up before its match starts.
class DataManager {
 public:
  explicit DataManager(GameMode gameMode) : gameMode(gameMode) {}

  GameMode gameMode;
};

}  // namespace Match
