#include "modes/season/schedule/MatchPlay.h"

namespace Season {

void MatchPlay::OnTeamInfo(Ptr<Match::TeamInfo> away, Ptr<Match::TeamInfo> home) {
  if (!isUserMatch()) return;
  awayTeam = std::move(away);
  homeTeam = std::move(home);
}

bool MatchPlay::ApplyResult() const {
  if (!IsExitsResult()) return false;
  const Match::GameResultPitcherInfo &away = matchResult.awayPitcher(), &home = matchResult.homePitcher();
  matchInfo->Result(matchResult.awayScore(), matchResult.homeScore());
  matchInfo->ResultEx(away.pitcherUID, home.pitcherUID, away.IsMyPlayerPitcher, home.IsMyPlayerPitcher,
                      away.myPlayerName, home.myPlayerName);
  matchInfo->awayIsAwakening = away.IsAwakePitcher;
  matchInfo->homeIsAwakening = home.IsAwakePitcher;
  return true;
}

}  // namespace Season
