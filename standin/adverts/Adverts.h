#pragma once

#include "economy/ads/ADBingoData.h"
#include "economy/ads/ADTypes.h"
#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

class PacketWriter;

namespace StandIn {

/// The adverts that the user has watched, and what is left of their limits.
struct Adverts {
  struct Limit {
    int secondsToWait() const;
    bool hasViews() const { return views < mostViews; }

    int mostViews = 3, views = 0;
    DateTime readyAt = {};
    KEPT(views, readyAt)
  };

  /// Once the day or the week is over, views count from 0 again; a new week has a new board.
  void Renew();
  /// Pays for a reward with the view that was last completed; false without one, or when the limit forbids it.
  bool Spend(Limit& limit, ADCategory category);
  /// Slots open a few at a time, scattered over the board.
  bool IsOpen(int slot) const;

  /// Their part of the server-event answer.
  void WriteLimits(PacketWriter& out) const;

  /// Between two views of a placement.
  int waitSeconds = 30;
  ADCategory completed = ADCategory::None;
  /// By the week, as the board's.
  std::array<Limit, ToInt(ADTIMELIMIT::Max)> timed;
  /// By the day.
  std::array<Limit, ToInt(ADCOUNTLIMIT::Max)> counted;
  Limit bingo{ADBingoData::slotCount};
  ADBingoData board;
  int dayNo = 0, weekNo = 0;
  KEPT(completed, timed, counted, bingo, board.lstBingo, dayNo, weekNo)
};

}  // namespace StandIn
