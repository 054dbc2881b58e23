#pragma once

#include "cards/PlayerEnums.h"
#include "cards/myplayer/MyPlayerGrowPlayerStatUI.h"

namespace Auction {

/// The user's choices in the market's detailed search. A criterion that is 0 or empty is not used.
struct SearchInfo {
  NESTED_ENUM(StatType, int, None = 0, Batter, Pitcher, PitchType)

  void SetSelectStat(MyPlayerGrowPlayerStatUI::PlayerStat stat);

  std::string name;
  int minYear = 0, maxYear = 0;
  /// True if players from before 2000 are found whatever `minYear` says.
  bool oldPlayer = true;
  StatType statType = StatType::None;
  int statIndex = 0, minStat = 0, maxStat = 0, kind = 0;
  std::vector<PlayerPosition> lstPosition;
  std::vector<int> lstTeam;
};

}  // namespace Auction
