#pragma once

#include "match/core/GameResult.h"
#include "modes/season/schedule/MatchInfo.h"

namespace Match {
class GameReward;
class TeamInfo;
}  // namespace Match

namespace Season {

/// A game of the current round, with all that the result pages show of it.
class MatchPlay {
 public:
  MatchPlay(Ptr<MatchInfo> info, bool allstar) : isAllStar(allstar), matchInfo(std::move(info)) {}

  /// Keeps the teams if this is the user's game.
  void OnTeamInfo(Ptr<Match::TeamInfo> away, Ptr<Match::TeamInfo> home);
  void OnMatchResult(const Match::GameResult& result) { matchResult = result; }
  void OnMatchReward(Ptr<Match::GameReward> reward) { matchReward = std::move(reward); }
  bool IsExitsResult() const { return matchResult.isValid(); }
  bool IsExitsReward() const { return static_cast<bool>(matchReward); }
  /// Writes the score and the pitchers of record into the schedule; false without a result.
  bool ApplyResult() const;

  int gameNo() const { return matchInfo->gameNo(); }
  int awayTeamID() const { return matchInfo->awayTeamID; }
  int homeTeamID() const { return matchInfo->homeTeamID; }
  int stadiumID() const { return matchInfo->stadiumID; }
  int hrDerbyIndex() const { return matchInfo->hrDerbyIndex; }
  int allStarIndex() const { return matchInfo->allStarIndex; }
  int userMatchNo() const { return matchInfo->userMatchNo; }
  bool isUserMatch() const { return matchInfo->isUserMatch; }

  bool isAllStar;
  Ptr<MatchInfo> matchInfo;
  Match::GameResult matchResult;
  // Only the user's game has these.
  Ptr<Match::GameReward> matchReward;
  Ptr<Match::TeamInfo> awayTeam, homeTeam;
};

}  // namespace Season
