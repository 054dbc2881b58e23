#pragma once

#include "app/frame/Config.h"
#include "modes/season/SeasonManager.h"

/// Gives the user a team, whose players are the cards 1 to 28 in roster 1, and a season in its first round. Then it
/// moves the season on as server and screens do, but without them. Everything ends with this object, which any kind of
/// test can hold:
///
///     TestSeason season;                     // Level 2: with a post-season and days of rest.
///     season.PlayRounds(6);                  // The home screen after some rounds.
///     season.PlayGame(TestSeason::Wins);     // The pages after a game.
///     season.PlayUntil(SeasonSeries::PostSeason_A, TestSeason::Wins);
class TestSeason {
 public:
  /// How the user's games end.
  enum Luck { Fair, Wins, Loses };

  explicit TestSeason(int level = 2, int clubNo = 1);
  ~TestSeason();
  SeasonManager* operator->() const { return &SeasonManager::Inst(); }

  /// Plays the open round and stays in it, with the status `MatchResult`. A derby or an all-star game that is due
  /// counts as played.
  void PlayGame(Luck luck = Fair);
  /// Opens what follows a played round: the next one, or the next stage.
  void MoveOn();
  void PlayRounds(int count, Luck luck = Fair);
  /// Plays until this stage begins. If the user has missed the post-season, it is played without them up to
  /// `SeriesResult`, where the champion's best player gets his award. If `stage` is later than that, it is skipped.
  void PlayUntil(SeasonSeries stage, Luck luck = Fair);
  /// Plays up to the round with which the derby and the all-star game begin.
  void PlayUntilDerby(Luck luck = Fair);

  /// If true, the coming games only get random scores, which takes no time but leaves the players without records.
  bool isScoresOnly = false;

 private:
  void PlayUserGame(Luck luck);
  void Enter(SeasonSeries stage);
  void EndPennantRace();
  void SeedTeams();
  void EndPostSeason();

  Config::ProjectType formerProject_ = Config::project;
  int formerMaxInning_ = Config::gameMaxInning, formerClubNo_;
};
