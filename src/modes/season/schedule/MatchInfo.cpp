/*
 * Writes teams, score and pitchers into a game of the schedule.
 */
#include "modes/season/schedule/MatchInfo.h"

#include "match/core/GameResult.h"

namespace Season {

void MatchInfo::ResetAwayTeamID(int awayID, bool userMatch) {
  awayTeamID = awayID;
  isUserMatch = userMatch;
}

void MatchInfo::ResetHomeTeamID(int homeID, bool userMatch) {
  homeTeamID = homeID;
  isUserMatch = userMatch;
}

// Also marks the game as played, which is what `MatchSchedule::IsValid` looks at. A 0:0 score
// alone couldn't tell a played game from an open one.
void MatchInfo::Result(int awayScore, int homeScore) {
  awayTeamScore = awayScore;
  homeTeamScore = homeScore;
  isMatchEnd = true;
}

// Copies the pitchers only and leaves `isMatchEnd` alone, so `Result` is needed as well.
void MatchInfo::ResultEx(const Match::GameResultPitcherInfo& away, const Match::GameResultPitcherInfo& home) {
  awayPitcherUID = away.pitcherUID;
  awayIsMyPlayer = away.IsMyPlayerPitcher;
  awayPitcherName = away.myPlayerName;
  awayIsAwakening = away.IsAwakePitcher;
  homePitcherUID = home.pitcherUID;
  homeIsMyPlayer = home.IsMyPlayerPitcher;
  homePitcherName = home.myPlayerName;
  homeIsAwakening = home.IsAwakePitcher;
}

}  // namespace Season
