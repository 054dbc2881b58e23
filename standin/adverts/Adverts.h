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

  /// Pays for a reward with the view that was last completed; false without one, or when the limit forbids it.
  bool Spend(Limit& limit, ADCategory category);
  /// Slots open a few at a time, scattered over the board.
  bool IsOpen(int slot) const;

  /// Their part of the server-event answer.
  void WriteLimits(PacketWriter& out) const;

  static constexpr int kBingoPeriod = 7 * 86400;

  /// Between two views of a placement.
  int waitSeconds = 30;
  ADCategory completed = ADCategory::None;
  std::array<Limit, ToInt(ADTIMELIMIT::Max)> timed;
  std::array<Limit, ToInt(ADCOUNTLIMIT::Max)> counted;
  Limit bingo{ADBingoData::slotCount};
  ADBingoData board;
  KEPT(completed, timed, counted, bingo, board.lstBingo)
};

}  // namespace StandIn
