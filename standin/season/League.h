#pragma once

#include "standin/season/Seasons.h"

struct PostSeasonMatchData;

// What follows from a season's results: the standings and the bracket. A season has stages, the pennant race and then
// the series of the post-season, and each stage has rounds, in which every team that is due plays a game.
namespace StandIn {

struct Tally {
  void Add(int lead) { ++(lead > 0 ? wins : lead < 0 ? losses : draws); }

  uint8_t wins = 0, losses = 0, draws = 0;
};

/// A club in the pennant race.
struct Standing : Tally {
  int teamID = 0, league = 0;
  /// The length of the current streak; negative for losses.
  int16_t streak = 0;
  /// The user's results against this club.
  Tally ofUser;
  /// The club's place in its league, from 1; no two clubs share one.
  uint8_t place = 0;
  /// 0 for a club that does not qualify.
  uint8_t seed = 0;
};

std::vector<Standing> StandingsOf(const RunningSeason& season);
Standing UserStanding(const RunningSeason& season);
/// The user's results in the current series, or else in the pennant race.
Tally UsersTally(const RunningSeason& season);

struct Series {
  bool HasTeam(int teamID) const { return Contains(teams, teamID); }
  /// 0 while the series is open.
  int winner() const;
  int homeTeamOfNextGame() const;

  const PostSeasonMatchData* row;
  /// The teams of the two sides, and their wins, to which the first side's `bonusPoint` is added. A team is 0 while its
  /// side waits for the winner of another series.
  std::array<int, 2> teams{}, wins{};
  int games = 0;
};

std::vector<Series> SeriesOf(const RunningSeason& season, SeasonSeries stage);

/// The away and the home team of each game that is due in the current round, at any stage.
std::set<std::pair<int, int>> PairsOfRound(const RunningSeason& season);
bool IsUsersTurn(const RunningSeason& season);
/// True if these are exactly the games of the round.
bool IsWholeRound(const RunningSeason& season, std::span<const PlayedGame> games);
/// By how many runs the user has won their own game, which is among these; negative for a defeat.
int UsersLead(const RunningSeason& season, std::span<const PlayedGame> games);
/// Adds these games to the season as those of its current round, and goes on to the next.
void BookRound(RunningSeason& season, std::span<const PlayedGame> games);

}  // namespace StandIn
