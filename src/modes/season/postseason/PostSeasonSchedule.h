#pragma once

#include "modes/season/SeasonSeries.h"
#include "modes/season/schedule/MatchSchedule.h"

struct PostSeasonMatchData;

namespace Season {

class TeamManager;

/// One series of the post-season's bracket: two teams meet until one of them has `maxWinCount` wins. A side may still
/// wait for the winner of an earlier series.
class PostSeasonSchedule {
 public:
  /// The keys of the two sides. The games of the series name a side by its key until its team is known.
  static constexpr int firstTeamKey = 1, secondTeamKey = 2;

  struct TEAM {
    bool isValid() const { return teamID > 255; }
    int gamePoint() const { return winCount + bounsPoint; }

    /// 0 while the side waits for the winner of an earlier series.
    int seedNo = 0;
    /// The side's key until its team is known.
    int teamID = 0;
    int winCount = 0, loseCount = 0, drawCount = 0;
    /// Wins credited before the first game.
    int bounsPoint = 0;
    bool isUserTeam = false;
  };

  explicit PostSeasonSchedule(const PostSeasonMatchData& row);

  /// Finds the teams of the sides that have seeds, and lays out the games.
  bool ApplyMatchSchedule(const TeamManager& teamMgr);
  /// Seats the team with that seed on the side with that key, which has waited for it.
  bool ApplyMatchTeam(int teamKey, int seedNo, const TeamManager& teamMgr);
  /// Updates the score of the series from its finished games. Draws lengthen the series.
  void RefreshSeries(const TeamManager& teamMgr);

  Ptr<MatchInfo> FindRoundMatch(int roundNo, int awayTeamID, int homeTeamID) const {
    return matchSchedule.Find(roundNo, awayTeamID, homeTeamID);
  }
  Matches GatherRoundMatches(int roundNo) const { return matchSchedule.GatherRoundMatches(roundNo); }
  Matches GatherResultMatches(int startRoundIndex) const;
  /// Null for a team that is not in the series.
  const TEAM* SideOf(int teamId) const;
  int GetTeamWinCount(int teamId) const { return SideOf(teamId) ? SideOf(teamId)->winCount : 0; }

  int minMatchCount() const { return 2 * maxWinCount - 1; }
  bool isUserMatch() const { return firstTeam.isUserTeam || secondTeam.isUserTeam; }
  bool isSeriesEnding() const { return winnerKey != 0; }
  bool isSeriesEnable() const { return secondTeam.seedNo >= 1; }
  // Null, or 0, while the series is open.
  const TEAM* winTeam() const;
  const TEAM* loseTeam() const;
  int winTeamID() const { return winTeam() ? winTeam()->teamID : 0; }
  int loseTeamID() const { return loseTeam() ? loseTeam()->teamID : 0; }
  int winTeamSeedNo() const { return winTeam() ? winTeam()->seedNo : 0; }

  SeasonSeries seriesType;
  /// The number of the series within its stage, from 1.
  int seriesMatchNo;
  // Where the winner goes on: the number of the series in the next stage, and the key of the side there.
  int nextSeriesMatchNo, nextSeriesSeedNo;
  int maxWinCount;
  TEAM firstTeam, secondTeam;
  MatchSchedule matchSchedule;

 private:
  bool SeatTeam(TEAM& side, const TeamManager& teamMgr);
  /// Adds a game for each of the table's rows for this stage; the row says who is at home. False if there are no rows.
  bool MakeUpSchedule();

  int winnerKey = 0;
};

}  // namespace Season
