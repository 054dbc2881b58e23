#pragma once

#include "economy/ads/ADBingoData.h"
#include "economy/ads/ADTypes.h"
#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

class PacketWriter;

namespace StandIn {

/// The adverts that the user has watched, how many more they may watch today or this week, and the bingo board, on
/// which each advert opens a slot.
struct Adverts {
  struct Limit {
    int secondsToWait() const;
    bool hasViews() const { return views < mostViews; }

    int mostViews = 3, views = 0;
    DateTime readyAt = {};
    KEPT(views, readyAt)
  };

  /// Once the day or the week is over, views count from 0 again. A new week also has a new bingo board.
  void Renew();
  /// Pays for a reward with the advert that was watched last; false if it was for something else, or the limit forbids
  /// it.
  bool Spend(Limit& limit, ADCategory category);
  /// True if the user can open that slot of the bingo board next. Only a few can be opened at a time, scattered over
  /// the board.
  bool IsOpen(int slot) const;

  /// Writes the limits for the answer to the main menu's request `R_SERVER_EVENT_INFO`.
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
