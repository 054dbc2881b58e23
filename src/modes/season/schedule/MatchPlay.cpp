/*
 * Holds back a game's result until `ApplyResult` copies it into the shared `MatchInfo`, where the
 * schedule sees it too.
 */
#include "modes/season/schedule/MatchPlay.h"

namespace Season {

void MatchPlay::OnTeamInfo(Ptr<Match::TeamInfo> away, Ptr<Match::TeamInfo> home) {
  // Games of other clubs keep no teams.
  if (!isUserMatch()) return;
  awayTeam = std::move(away);
  homeTeam = std::move(home);
}

bool MatchPlay::ApplyResult() const {
  if (!IsExitsResult()) return false;
  matchInfo->Result(matchResult.awayScore(), matchResult.homeScore());
  matchInfo->ResultEx(matchResult.awayPitcher(), matchResult.homePitcher());
  return true;
}

}  // namespace Season
