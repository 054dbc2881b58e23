#include "modes/season/schedule/MatchInfo.h"

namespace Season {

void MatchInfo::ResetAwayTeamID(int awayID, bool userMatch) {
  awayTeamID = awayID;
  isUserMatch = userMatch;
}

void MatchInfo::ResetHomeTeamID(int homeID, bool userMatch) {
  homeTeamID = homeID;
  isUserMatch = userMatch;
}

void MatchInfo::Result(int awayScore, int homeScore) {
  awayTeamScore = awayScore;
  homeTeamScore = homeScore;
  isMatchEnd = true;
}

void MatchInfo::ResultEx(int awayPUID, int homePUID, bool awayIsMyP, bool homeIsMyP, std::string awayName,
                         std::string homeName) {
  awayPitcherUID = awayPUID;
  homePitcherUID = homePUID;
  awayIsMyPlayer = awayIsMyP;
  homeIsMyPlayer = homeIsMyP;
  awayPitcherName = std::move(awayName);
  homePitcherName = std::move(homeName);
}

}  // namespace Season
