#pragma once

/// The stages of a season, in the order that it passes them; C is the first post-season round and S the final.
GAME_ENUM(SeasonSeries, int, None = -1, PennantRace, PennantResult, PostSeason_C, PostSeason_B, PostSeason_A,
          PostSeason_S, SeriesResult, SeasonResult, SeasonEnd)

/// A post-season result is the value of the series that was lost, or this.
constexpr int kChampionRank = ToInt(SeasonSeries::PostSeason_S) + 1;

constexpr bool IsPostSeasonSeries(SeasonSeries series) {
  return series >= SeasonSeries::PostSeason_C && series <= SeasonSeries::PostSeason_S;
}
