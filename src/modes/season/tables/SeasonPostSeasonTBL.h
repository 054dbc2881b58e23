#pragma once

#include "app/tables/Table.h"
#include "modes/season/SeasonSeries.h"

/// One series of a bracket.
struct PostSeasonMatchData {
  int seriesCase = 0;
  SeasonSeries seriesType = SeasonSeries::None;
  int seriesStringID = 0, seriesMatchNo = 0;
  /// 0 for a side that waits for a winner.
  int firstSeedNo = 0, secondSeedNo = 0;
  /// The wins that take the series, and those that the first side starts with.
  int victoryPoint = 0, bonusPoint = 0;
  /// Where the winner goes: a series of the next stage, and its side 1 or 2.
  int nextSeriesMatchNo = 0, nextSeriesSeedNo = 0;
  std::string emblemName;
};

/// One game of a stage's pattern; 1 stands for the first side.
struct PostSeasonScheduleData {
  SeasonSeries seriesType = SeasonSeries::None;
  int round = 0, homeTeam = 0, awayTeam = 0;
};

/// The brackets of the post-season, and who is at home in each game of a series.
class SeasonPostSeasonTBL : public CustomTable<SeasonPostSeasonTBL> {
 public:
  // In file order; empty, with a log line, when there is no row.
  static std::vector<const PostSeasonMatchData*> GetMatchDataList(int seriesCase);
  static std::vector<const PostSeasonScheduleData*> GetScheduleDataList(SeasonSeries seriesType);

  std::string ToString() const override { return Format("{0}({1},{2})", name(), matches.size(), patterns.size()); }
  void Destroy() override;

 private:
  bool Load() override;

  std::vector<PostSeasonMatchData> matches;
  std::vector<PostSeasonScheduleData> patterns;
};
