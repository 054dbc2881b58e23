#pragma once

#include "modes/season/standings/TeamRecordInfo.h"

namespace Season {

/// One club of a season.
class Team {
 public:
  static constexpr int MaxStarter = 5;

  Team(int teamID, int sortID, int league, int division, bool isUser);

  /// One game of the pennant race.
  void ApplyGame(int deltaScore, const TeamRecord& lines);
  void SetGameCountFromRankInfo() { gameCount = rankInfo->gameCount(); }

  int league() const { return rankInfo->league; }
  int division() const { return rankInfo->division; }
  int ranking() const { return rankInfo->ranking; }
  /// Whose turn it is in the rotation.
  int starter() const { return gameCount % MaxStarter; }

  bool isUserTeam;
  int teamID;
  /// In the post-season; 0 without one.
  int seedNo = 0;
  /// Shared with the standings.
  const Ptr<TeamRankInfo> rankInfo;
  // Of the pennant race, and of the post-season.
  TeamRecordInfo recordInfo, recordInfoPS;
  // Of all the user's seasons, once the server has sent them.
  Ptr<TeamTotalRecord> totalRecord;
  Ptr<OtherRecord> totalResult;
  /// In the pennant race, and later in its series.
  int gameCount = 0;
};

}  // namespace Season
