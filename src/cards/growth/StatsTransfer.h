#pragma once

#include "cards/PlayerEnums.h"

/// An awakened card can take over better stats from a card that is given up. This is what one stat has gained.
struct StatsTransfer {
  PlayerAddStat addStat = PlayerAddStat::Max;
  uint8_t transferStatsSum = 0;

  /// Adds to the sum, which cannot exceed 255.
  void SetStatsSum(uint8_t statsValue) { transferStatsSum = std::min(transferStatsSum + statsValue, 255); }
};
