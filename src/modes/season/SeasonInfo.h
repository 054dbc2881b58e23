#pragma once

#include "modes/season/SeasonSeries.h"

/// The state of the user's current game.
GAME_ENUM(SeasonMatchStatus, int, Waiting, Playing, Ending)

struct SeasonSetInfo {
  int seasonYear = 0, seasonLevel = 0;
  /// The user's team takes the place of this club in the season's tables.
  int seasonTeamID = 0;
};

/// A season's year, level and progress, as the server knows them. A season goes through the stages of `SeasonSeries`.
/// Games are played in rounds: days on which a club plays one game or rests.
struct SeasonInfo {
  /// Begins a season, but keeps `seriesRank`, `pennatRaceRank` and `isHasPostSeason`.
  void Start(const SeasonSetInfo& sInfo);
  // `round` counts from 0.
  /// Notes where the season goes next, without going there; `Reset` does that.
  void Next(SeasonSeries type, int round);
  void Reset(SeasonSeries type, int round, SeasonMatchStatus status);
  // These set `seriesRank` and `pennatRaceRank`; a rank of 0 leaves the current one unchanged.
  void Result(int sRank, int prRank, bool bPostSeason);
  void Result(int sRank) { Result(sRank, 0, isHasPostSeason); }
  void Clear() { *this = {.postSeasonCase = postSeasonCase}; }

  int seasonYear() const { return setInfo.seasonYear; }
  int seasonLevel() const { return setInfo.seasonLevel; }
  int seasonTeamID() const { return setInfo.seasonTeamID; }
  int roundIndex() const { return roundNumber - 1; }
  bool isValid() const { return seasonYear() > 1800 && seasonYear() < 2100; }
  bool isExistSetInfo() const { return seasonLevel() >= 1 && seriesType != SeasonSeries::None; }
  bool isPennantRace() const { return seriesType < SeasonSeries::PostSeason_C; }
  bool isPennantRaceResult() const { return seriesType == SeasonSeries::PennantResult; }
  bool isMatchWaiting() const { return matchStatus == SeasonMatchStatus::Waiting; }
  bool isMatchPlaying() const { return matchStatus == SeasonMatchStatus::Playing; }

  // Tables and server know the user's team by the id of the club that it replaces, the client by the user's own id.
  bool IsUserTeam(int id) const { return id == userTeamID; }
  bool IsUserSeasonTeam(int id) const { return id == seasonTeamID(); }
  int ConvertToUserTeamID(int id) const { return IsUserSeasonTeam(id) ? userTeamID : id; }
  int ConvertToSeasonTeamID(int id) const { return IsUserTeam(id) ? seasonTeamID() : id; }

  SeasonSetInfo setInfo;
  int userTeamID = 0;
  SeasonSeries seriesType = SeasonSeries::SeasonEnd;
  /// Counts from 1.
  int roundNumber = 1;
  SeasonMatchStatus matchStatus = SeasonMatchStatus::Waiting;
  SeasonSeries nextSeriesType = SeasonSeries::SeasonEnd;
  int nextRoundIndex = 0;
  /// How far the user came in the post-season: the `SeasonSeries` that they lost, or `kChampionRank`.
  int seriesRank = 0;
  int pennatRaceRank = 0;
  /// Selects the bracket: the rows of the post-season table with this `seriesCase`.
  int postSeasonCase = 1;
  /// True if the user's team has qualified for the post-season.
  bool isHasPostSeason = false;
  // How many home run derbies and all-star games have been held.
  int hrDerbyIndex = 0, allStarIndex = 0;
  int actionPoint = 0;
};
