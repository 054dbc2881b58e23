#pragma once

/// The stages of a season, in the order in which they are played; C is the first stage of the post-season and S the
/// final.
GAME_ENUM(SeasonSeries, int, None = -1, PennantRace, PennantResult, PostSeason_C, PostSeason_B, PostSeason_A,
          PostSeason_S, SeriesResult, SeasonResult, SeasonEnd)

/// A club's rank in the post-season is the value of the series that it lost. The champion, who lost none, has this
/// rank.
constexpr int kChampionRank = ToInt(SeasonSeries::PostSeason_S) + 1;

constexpr bool IsPostSeasonSeries(SeasonSeries series) {
  return series >= SeasonSeries::PostSeason_C && series <= SeasonSeries::PostSeason_S;
}
