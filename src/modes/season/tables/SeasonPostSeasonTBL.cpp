/*
 * Loads the brackets and the home and away pattern from two files into two lists, then filters
 * them on request. The lists handed out hold pointers into those two vectors, so they must not be
 * used after Destroy or another load.
 */
#include "modes/season/tables/SeasonPostSeasonTBL.h"

TABLE(SeasonPostSeasonTBL)

bool SeasonPostSeasonTBL::Load() {
  // Cell 0 is not read. The other cells follow the order of the struct's fields.
  auto addMatch = [this](const Row& row) {
    matches.push_back({row.Int(1), row.Enum<SeasonSeries>(2), row.Int(3), row.Int(4), row.Int(5), row.Int(6),
                       row.Int(7), row.Int(8), row.Int(9), row.Int(10), row.Text(11)});
  };
  auto addGame = [this](const Row& row) {
    patterns.push_back({row.Enum<SeasonSeries>(0), row.Int(1), row.Int(2), row.Int(3)});
  };
  // If the first file fails, the second is not read and the load fails.
  return ReadTable("TBL", "SeasonPostSeasonTBL", addMatch) && ReadTable("TBL", "SeasonPostSeasonScheduleTBL", addGame);
}

void SeasonPostSeasonTBL::Destroy() {
  matches.clear();
  patterns.clear();
}

std::vector<const PostSeasonMatchData*> SeasonPostSeasonTBL::GetMatchDataList(int seriesCase) {
  std::vector<const PostSeasonMatchData*> rows;
  // The whole list is scanned, since many rows can share a case.
  for (const auto& row : Inst().matches) {
    if (row.seriesCase == seriesCase) rows.push_back(&row);
  }
  if (rows.empty()) Log::Error("[TBL] {0} : series.case({1}) is not exists!", Inst().ToString(), seriesCase);
  return rows;
}

std::vector<const PostSeasonScheduleData*> SeasonPostSeasonTBL::GetScheduleDataList(SeasonSeries seriesType) {
  std::vector<const PostSeasonScheduleData*> rows;
  for (const auto& row : Inst().patterns) {
    if (row.seriesType == seriesType) rows.push_back(&row);
  }
  if (rows.empty()) Log::Error("[TBL] {0} : series.type({1}) is not exists!", Inst().ToString(), seriesType);
  return rows;
}
