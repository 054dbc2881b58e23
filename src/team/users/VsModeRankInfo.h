#pragma once

#include "league/VersusTypes.h"

/// A user's standing in one versus mode.
struct VsModeRankInfo {
  /// Wins divided by wins and losses; draws do not count.
  float winRate() const { return winCount + loseCount < 1 ? 0 : static_cast<float>(winCount) / (winCount + loseCount); }

  Versus::eModeType modeType = Versus::eModeType::Action;
  int rankPoint = 0, winCount = 0, loseCount = 0, drawCount = 0, maxWinContinue = 0;
  /// The user's place in the previous season; a versus season lasts one week.
  int lastRanking = 0;
};
