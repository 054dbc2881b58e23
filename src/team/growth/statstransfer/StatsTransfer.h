#pragma once

#include "cards/PlayerEnums.h"

/// How much has been transferred into one stat of an awakened card.
struct StatsTransfer {
  PlayerAddStat addStat = PlayerAddStat::Max;
  uint8_t transferStatsSum = 0;

  /// Adds to the sum, which cannot exceed 255.
  void SetStatsSum(uint8_t statsValue) { transferStatsSum = std::min(transferStatsSum + statsValue, 255); }
};
