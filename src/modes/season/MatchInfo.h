#pragma once

namespace Season {

/// One game of a season's schedule.
// Partial: only what the box of a round's games shows.
struct MatchInfo {
  /// From 1.
  int roundNumber = 0;
  int awayTeamID = 0, homeTeamID = 0, awayTeamScore = 0, homeTeamScore = 0;
  // Each side's pitcher of record; only a user-created one has a name here.
  int awayPitcherUID = 0, homePitcherUID = 0;
  bool awayIsMyPlayer = false, homeIsMyPlayer = false;
  std::string awayPitcherName, homePitcherName;
  bool awayIsAwakening = false, homeIsAwakening = false;
  bool isMatchEnd = false;
};

}  // namespace Season
