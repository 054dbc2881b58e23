#pragma once

#include "standin/season/Seasons.h"

struct PostSeasonMatchData;

// What follows from a season's results: the standings and the bracket.
namespace StandIn {

struct Tally {
  void Add(int lead) { ++(lead > 0 ? wins : lead < 0 ? losses : draws); }

  uint8_t wins = 0, losses = 0, draws = 0;
};

/// A club in the pennant race.
struct Standing : Tally {
  int teamID = 0, league = 0;
  /// Wins in a row, or losses below 0.
  int16_t streak = 0;
  /// How the user has fared against it.
  Tally ofUser;
  /// In its league, from 1; nobody shares one.
  uint8_t place = 0;
  /// 0 for a club that does not qualify.
  uint8_t seed = 0;
};

std::vector<Standing> StandingsOf(const RunningSeason& season);
Standing UserStanding(const RunningSeason& season);
/// In the series that he plays, or else in the pennant race.
Tally UsersTally(const RunningSeason& season);

struct Series {
  bool HasTeam(int teamID) const { return Contains(teams, teamID); }
  /// 0 while it is open.
  int winner() const;
  int homeTeamOfNextGame() const;

  const PostSeasonMatchData* row;
  /// The first side and the second; 0 for one that waits for a winner.
  std::array<int, 2> teams{}, wins{};
  int games = 0;
};

std::vector<Series> SeriesOf(const RunningSeason& season, SeasonSeries stage);

/// Away and home team of each game that is due in the season's round, at any stage.
std::set<std::pair<int, int>> PairsOfRound(const RunningSeason& season);
bool IsUsersTurn(const RunningSeason& season);
/// Whether these are exactly the games of the round.
bool IsWholeRound(const RunningSeason& season, std::span<const PlayedGame> games);
/// In the one of them that the user has played.
int UsersLead(const RunningSeason& season, std::span<const PlayedGame> games);
/// Enters them as the games of the season's round, and goes on to the next.
void BookRound(RunningSeason& season, std::span<const PlayedGame> games);

}  // namespace StandIn
