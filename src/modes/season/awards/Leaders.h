#pragma once

#include "modes/season/awards/PlayerAwardManager.h"
#include "modes/season/awards/PlayerPosRanking.h"
#include "modes/season/awards/PlayerRecRanking.h"

namespace Season {

/// Who leads the records and the races for the awards. Forgotten after each round, and made again when asked for.
struct Leaders {
  void Init(const TeamManager& teams);
  void Forget();

  PlayerRecRankingEx playerRecRankingEx;
  PlayerPosRankingEx playerPosRankingEx;
  PlayerAwardManager playerAwardMgr;
};

}  // namespace Season
