#pragma once

#include "engine/base/Date.h"
#include "standin/Seconds.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Users;

/// An event during which cards that are taken apart give more pieces, and the pieces can be traded for more rewards.
struct PieceEvent {
  static const PieceEvent& Now(Users& users);
  static void Run(Users& users, TimeSpan time, int bonus);

  int secondsLeft() const { return SecondsUntil(end); }
  /// In percent.
  int shownBonus() const { return secondsLeft() > 0 ? bonus : 0; }

  /// The event's number in the table of the rewards.
  static constexpr int kNumber = 1;
  DateTime end;
  int bonus = 0;
  KEPT(end, bonus)
};

}  // namespace StandIn
