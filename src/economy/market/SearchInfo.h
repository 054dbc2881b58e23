#pragma once

#include "cards/PlayerEnums.h"

namespace Auction {

/// What the user has chosen in the market's detailed search.
// Partial: only what the login, the main menu and the card screens need.
struct SearchInfo {
  NESTED_ENUM(StatType, int, None = 0, Batter, Pitcher, PitchType)

  std::string name;
  int minYear = 0, maxYear = 0;
  bool oldPlayer = true;
  StatType statType = StatType::None;
  int statIndex = 0, minStat = 0, maxStat = 0, kind = 0;
  std::vector<PlayerPosition> lstPosition;
  std::vector<int> lstTeam;
};

}  // namespace Auction
