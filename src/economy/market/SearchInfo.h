#pragma once

#include "cards/PlayerEnums.h"
#include "crafting/myplayer/MyPlayerGrowPlayerStatUI.h"

namespace Auction {

/// What the user has chosen in the market's detailed search. What is 0 or empty asks nothing.
struct SearchInfo {
  NESTED_ENUM(StatType, int, None = 0, Batter, Pitcher, PitchType)

  void SetSelectStat(MyPlayerGrowPlayerStatUI::PlayerStat stat);

  std::string name;
  int minYear = 0, maxYear = 0;
  /// Players of years before 2000 pass the lower bound.
  bool oldPlayer = true;
  StatType statType = StatType::None;
  int statIndex = 0, minStat = 0, maxStat = 0, kind = 0;
  std::vector<PlayerPosition> lstPosition;
  std::vector<int> lstTeam;
};

}  // namespace Auction
