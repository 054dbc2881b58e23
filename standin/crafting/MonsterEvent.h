#pragma once

#include "engine/base/Date.h"
#include "standin/Seconds.h"

namespace StandIn {

/// The event during which everybody can make monster cards out of other cards.
struct MonsterEvent {
  int secondsLeft() const { return SecondsUntil(end); }
  void Run(TimeSpan time) { end = DateTime::UtcNow() + time; }

  /// The number under which the tables list the event's cards.
  int number = 1;
  DateTime end;
};

}  // namespace StandIn
