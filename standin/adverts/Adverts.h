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
  /// Pays for a reward with the advert that was watched last; false if it was for something else, or the limit forbids
  /// it.
  bool Spend(Limit& limit, ADCategory category);
  /// True if the user can open that slot of the bingo board. Slots open a few at a time, scattered over the board.
  bool IsOpen(int slot) const;

  /// Writes the adverts' part of the server-event answer.
  void WriteLimits(PacketWriter& out) const;

  /// How long the user waits between two adverts for the same thing.
  int waitSeconds = 30;
  ADCategory completed = ADCategory::None;
  /// These count by the week, as the bingo board does.
  std::array<Limit, ToInt(ADTIMELIMIT::Max)> timed;
  /// These count by the day.
  std::array<Limit, ToInt(ADCOUNTLIMIT::Max)> counted;
  Limit bingo{ADBingoData::slotCount};
  ADBingoData board;
  int dayNo = 0, weekNo = 0;
  KEPT(completed, timed, counted, bingo, board.lstBingo, dayNo, weekNo)
};

}  // namespace StandIn
