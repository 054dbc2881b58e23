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
  /// In the games of the series, these stand for a side until its team is known.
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
  /// Puts the team with that seed on the waiting side with that key.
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
  // The series of the next stage that the winner enters, and the key of its side there.
  int nextSeriesMatchNo, nextSeriesSeedNo;
  int maxWinCount;
  TEAM firstTeam, secondTeam;
  MatchSchedule matchSchedule;

 private:
  bool SeatTeam(TEAM& side, const TeamManager& teamMgr);
  /// Adds games for as many rounds as the table has for this stage, which says who is at home in each; false if it has
  /// none.
  bool MakeUpSchedule();

  int winnerKey = 0;
};

}  // namespace Season
