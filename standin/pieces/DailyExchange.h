#pragma once

#include "standin/cards/Cards.h"

namespace StandIn {

/// A player whom the user can get today for pieces of that player.
struct DailyPlayer {
  /// Returns five of the event's players; they change every day.
  static std::vector<DailyPlayer> Today();
  static DailyPlayer Of(int playerID);

  Card card;
  int pieces = 0, gold = 0;
};

}  // namespace StandIn
