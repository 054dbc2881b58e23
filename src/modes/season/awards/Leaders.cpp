/*
 * Sets up the two rankings for the season's teams, and clears them together with the awards worked
 * out from them.
 */
#include "modes/season/awards/Leaders.h"

namespace Season {

void Leaders::Init(const TeamManager& teams) {
  constexpr int kLeaderBoardDepth = 5;
  playerRecRankingEx.Init(teams, kLeaderBoardDepth);
  playerPosRankingEx.Init(teams);
}

void Leaders::Forget() {
  playerRecRankingEx.ClearPlayerRecRanking();
  playerPosRankingEx.ClearPlayerPosList();
  playerAwardMgr.ClearPlayerAwards();
}

}  // namespace Season
