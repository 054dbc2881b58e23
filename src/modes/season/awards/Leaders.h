#pragma once

#include "modes/season/awards/PlayerAwardManager.h"
#include "modes/season/awards/PlayerPosRanking.h"
#include "modes/season/awards/PlayerRecRanking.h"

namespace Season {

/// The leaders in the statistics and the award races. Forgotten after each round, and worked out again on request.
struct Leaders {
  void Init(const TeamManager& teams);
  void Forget();

  PlayerRecRankingEx playerRecRankingEx;
  PlayerPosRankingEx playerPosRankingEx;
  PlayerAwardManager playerAwardMgr;
};

}  // namespace Season
