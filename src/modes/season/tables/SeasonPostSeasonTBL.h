#pragma once

#include "app/tables/Table.h"
#include "modes/season/SeasonSeries.h"

/// One series of a post-season bracket.
struct PostSeasonMatchData {
  int seriesCase = 0;
  SeasonSeries seriesType = SeasonSeries::None;
  int seriesStringID = 0, seriesMatchNo = 0;
  /// 0 for a side that waits for the winner of an earlier series.
  int firstSeedNo = 0, secondSeedNo = 0;
  /// How many wins decide the series, and how many the first side has from the start.
  int victoryPoint = 0, bonusPoint = 0;
  /// Where the winner goes: the number of a series in the next stage, and side 1 or 2 there.
  int nextSeriesMatchNo = 0, nextSeriesSeedNo = 0;
  std::string emblemName;
};

/// Who is at home in one game of a stage's series; 1 is the first side, 2 the second.
struct PostSeasonScheduleData {
  SeasonSeries seriesType = SeasonSeries::None;
  int round = 0, homeTeam = 0, awayTeam = 0;
};

/// The brackets of the post-season, and who is at home in each game of a series.
class SeasonPostSeasonTBL : public CustomTable<SeasonPostSeasonTBL> {
 public:
  // These return the rows in the order of the file. If there are none, they log that and return an empty list.
  static std::vector<const PostSeasonMatchData*> GetMatchDataList(int seriesCase);
  static std::vector<const PostSeasonScheduleData*> GetScheduleDataList(SeasonSeries seriesType);

  std::string ToString() const override { return Format("{0}({1},{2})", name(), matches.size(), patterns.size()); }
  void Destroy() override;

 private:
  bool Load() override;

  std::vector<PostSeasonMatchData> matches;
  std::vector<PostSeasonScheduleData> patterns;
};
