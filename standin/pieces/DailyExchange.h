#pragma once

#include "standin/cards/Cards.h"

namespace StandIn {

/// A player whose card the user can get today for enough pieces of that player and some gold.
struct DailyPlayer {
  /// Returns five of the players whose pieces are given out now (`Pieces::runningEvent`); they change every day.
  static std::vector<DailyPlayer> Today();
  static DailyPlayer Of(int playerID);

  Card card;
  int pieces = 0, gold = 0;
};

}  // namespace StandIn
