#pragma once

#include "app/frame/Config.h"
#include "modes/season/SeasonManager.h"

/// Gives the user a club, its squad as cards 1 to 28 in roster 1, and a season in its first round; then moves the
/// season on as server and screens would, without either. All of it goes with this object. Keep one in any kind of
/// test:
///
///     TestSeason season;                     // Level 2: with a post-season and days of rest.
///     season.PlayRounds(6);                  // The home screen, some way in.
///     season.PlayGame(TestSeason::Wins);     // The pages after a game.
///     season.PlayUntil(SeasonSeries::PostSeason_A, TestSeason::Wins);
class TestSeason {
 public:
  /// How the user's games go.
  enum Luck { Fair, Wins, Loses };

  explicit TestSeason(int level = 2, int clubNo = 1);
  ~TestSeason();
  SeasonManager* operator->() const { return &SeasonManager::Inst(); }

  /// Plays and books the open round, and stays in it with the status `MatchResult`. A derby or an all-star game that is
  /// due counts as held.
  void PlayGame(Luck luck = Fair);
  /// Opens what follows a played round: the next one, or the next stage.
  void MoveOn();
  void PlayRounds(int count, Luck luck = Fair);
  /// Up to the first round of that stage, or the stage itself when it has none; a post-season without the user is
  /// played out all the same. The champion's best player has his award from `SeriesResult` on.
  void PlayUntil(SeasonSeries stage, Luck luck = Fair);
  /// Up to the round that the derby and the all-star game open.
  void PlayUntilDerby(Luck luck = Fair);

  /// Draws only the scores of the games to come, which takes no time but leaves the players without lines.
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
