#pragma once

#include "modes/season/standings/TeamRecordInfo.h"

namespace Season {

/// One club of a season.
class Team {
 public:
  static constexpr int MaxStarter = 5;

  Team(int teamID, int sortID, int league, int division, bool isUser);

  /// Adds a game of the pennant race to the club's results and records.
  void ApplyGame(int deltaScore, const TeamRecord& lines);
  void SetGameCountFromRankInfo() { gameCount = rankInfo->gameCount(); }

  int league() const { return rankInfo->league; }
  int division() const { return rankInfo->division; }
  int ranking() const { return rankInfo->ranking; }
  /// The index of the starting pitcher whose turn it is.
  int starter() const { return gameCount % MaxStarter; }

  bool isUserTeam;
  int teamID;
  /// The club's seed in the post-season; 0 if it has not qualified.
  int seedNo = 0;
  /// The club's row of the standings, shared with them.
  const Ptr<TeamRankInfo> rankInfo;
  // The players' records in the pennant race, and in the post-season.
  TeamRecordInfo recordInfo, recordInfoPS;
  // Totals of all the user's seasons; null until the server has sent them, and for other clubs.
  Ptr<TeamTotalRecord> totalRecord;
  Ptr<OtherRecord> totalResult;
  /// How many games the club has played: in the pennant race, or later in its current series.
  int gameCount = 0;
};

}  // namespace Season
