#pragma once

#include "modes/season/postseason/PostSeasonSchedule.h"
#include "modes/season/schedule/MatchPlaying.h"

struct SeasonInfo;

namespace Season {

/// The knock-out bracket. Each stage consists of series, which are played side by side: a round has one game of each.
class PostSeason {
 public:
  using Series = Ptr<PostSeasonSchedule>;

  void Initialize();
  void Destroy() { *this = {}; }

  /// Replaces the bracket by the rows of the post-season table with that `seriesCase`, still without teams.
  bool ApplySeries(int seriesCase);
  bool ApplySchedules(const TeamManager& teamMgr);
  /// Moves the winners of the previous stage into their series of `nextSeriesType`.
  bool ApplyNextSeries(const TeamManager& teamMgr, SeasonSeries nextSeriesType);
  bool ApplyNextRound(const SeasonInfo& sInfo);
  /// Enters the results of the round, and updates the stage's open series.
  bool ApplyRoundResult(const TeamManager& teamMgr, SeasonSeries type);

  std::vector<Series> SeriesOf(SeasonSeries type) const;
  // `IsSeriesEnding` and `IsSeriesEnable` also return true for a stage without series.
  bool IsSeriesEnding(SeasonSeries type) const;
  /// True if no series of the stage still waits for an opponent.
  bool IsSeriesEnable(SeasonSeries type) const;
  Matches GatherResultMatches(SeasonSeries type, int startRoundIndex) const;
  Matches GatherDisplayMatches(SeasonSeries type, int round) const;
  Series FindScheduleByMatchNo(SeasonSeries type, int matchNo) const;
  /// The series in which these two teams meet: the one whose first team is either of them.
  Series FindScheduleByMatchTeam(SeasonSeries type, int awayTeamID, int homeTeamID) const;
  Series FindScheduleByTeam(SeasonSeries type, int teamID) const;
  Series FindScheduleByUserMatch(SeasonSeries type) const;
  /// Returns the winner or the loser; 0 while the series is open.
  int GetTeamIDByResult(SeasonSeries series, int matchNo, bool isWinner) const;
  int roundNumber() const { return matchPlaying.roundNumber; }

  bool isValid = false;
  /// In the order of the post-season table.
  std::vector<Series> schedules;
  MatchPlaying matchPlaying;
};

}  // namespace Season
