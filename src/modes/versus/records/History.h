#pragma once

namespace Versus {

/// The rank points at the end of one day, as the server counts days.
struct DayPoint {
  int matchDay = 0, rankPoint = 0;
};

/// One of the user's latest matches.
struct MatchPoint {
  NESTED_ENUM(Result, int, Lose, Win, Draw)

  /// Despite its name, the number of the opponent's club; `GetTeamIDFromTeamNO` gives the id.
  int vsTeamID = 0;
  std::string vsTeamName;
  int vsTeamNational = 0;
  int homeScore = 0, awayScore = 0;
  /// A `Result`.
  int result = 0;
  /// The rank points that the match has brought or cost.
  int rankPoint = 0;
  /// An `eBalanceType`.
  int matchType = 0;
  /// 1 when the user was at home.
  uint8_t btMyTeam = 0;
};

/// The user's latest matches and days in one mode.
struct History {
  void Cleanup() { *this = {}; }
  void AddDayPoint(const DayPoint& day) { matchDayPoints.push_back(day); }
  void AddMatchPoint(MatchPoint match) { matchResultPoints.push_back(std::move(match)); }
  void OnLoadEnding(int nStartDate, int nNowDate) {
    startDate = nStartDate;
    nowDate = nNowDate;
    isVaildHistory = true;
  }

  bool isVaildHistory = false;
  int startDate = 0, nowDate = 0;
  std::vector<DayPoint> matchDayPoints;
  std::vector<MatchPoint> matchResultPoints;
};

}  // namespace Versus
