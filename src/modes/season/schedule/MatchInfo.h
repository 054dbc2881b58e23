#pragma once

namespace Match {
struct GameResultPitcherInfo;
}

namespace Season {

/// One game of a schedule and, once it is played, its result.
struct MatchInfo {
  int roundIndex() const { return roundNumber - 1; }
  int gameNo() const { return roundNumber * 100 + roundMatch; }
  bool HasTeam(int teamID) const { return awayTeamID == teamID || homeTeamID == teamID; }

  void ResetAwayTeamID(int awayID, bool userMatch);
  void ResetHomeTeamID(int homeID, bool userMatch);
  void Result(int awayScore, int homeScore);
  /// Notes each side's pitcher of record.
  void ResultEx(const Match::GameResultPitcherInfo& away, const Match::GameResultPitcherInfo& home);
  static int Compare(const MatchInfo& left, const MatchInfo& right) { return ::Compare(left.gameNo(), right.gameNo()); }

  // The day of the schedule, and the game's number on that day. Both count from 1.
  int roundNumber = 0, roundMatch = 0;
  int awayTeamID = 0, homeTeamID = 0;
  /// 0 for the home team's own ballpark.
  int stadiumID = 0;
  int awayTeamScore = 0, homeTeamScore = 0;
  // Each side's pitcher of record; only a user-created one has a name here.
  int awayPitcherUID = 0, homePitcherUID = 0;
  bool awayIsMyPlayer = false, homeIsMyPlayer = false;
  std::string awayPitcherName, homePitcherName;
  bool awayIsAwakening = false, homeIsAwakening = false;
  // The number of the derby or all-star game that is held before this round; 0 if there is none.
  int hrDerbyIndex = 0, allStarIndex = 0;
  /// Counts the user's games from 1; 0 for a game of other clubs.
  int userMatchNo = 0;
  bool isUserMatch = false, isMatchEnd = false;
};

/// Some games of a schedule. They are the schedule's own objects, not copies.
using Matches = std::vector<Ptr<MatchInfo>>;

}  // namespace Season
