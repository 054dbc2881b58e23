#pragma once

#include "modes/season/SeasonSeries.h"

namespace Season {

/// The summary of the user's season that the lobby shows before the season is entered.
struct SeasonLobbyInfo {
  SeasonSeries series() const { return SeasonSeries{btSeriesType}; }
  bool isWaitingForNewSeason() const { return series() == SeasonSeries::SeasonEnd && remainTime > 0; }
  void RefreshRemainTime(int seconds) { remainTime = seconds; }
  void Clear() { *this = {}; }

  uint8_t btSeriesType = 0, btLevel = 0;
  /// Counts from 0.
  uint8_t btRound = 0;
  uint8_t btWin = 0, btLose = 0, btDraw = 0, isEvent = 0;
  /// The seconds until a new season may be started.
  int remainTime = 0;
  bool isInitialzed = false;
};

}  // namespace Season
