/*
 * Derives the standings, the bracket and the games that are due from the list of played games,
 * anew at each call, so that no stored table can disagree with the results. `StandingsOf` ranks
 * the clubs and hands out seeds, `SeriesOf` puts the seeds and the winners of the stage before
 * into the bracket, and `PairsOfRound` reads the due games from the schedule or from the open
 * series. `BookRound` is the one function here that changes the season: it adds results and moves
 * on to the next stage when no game is left.
 */
#include "standin/season/League.h"

#include "league/tables/SeasonSettingDifficultTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"
#include "modes/season/tables/SeasonScheduleTBL.h"
#include "modes/season/tables/SeasonSpecTBL.h"

namespace StandIn {
namespace {

constexpr int kBracket = 1, kLeagues = 2, kQualifiers = 4;

Standing StandingOf(const RunningSeason& season, int teamID) {
  Standing it{.teamID = teamID, .league = Season::Utility::GetTeamGroupData(teamID)->teamLeague};
  for (const PlayedGame& game : season.games) {
    if (game.stage != SeasonSeries::PennantRace || !game.HasTeam(teamID)) continue;
    int lead = game.LeadOf(teamID);
    it.Add(lead);
    // A result against the run starts a new one: after three wins, a loss gives min(3, 0) - 1 =
    // -1. A draw sets the streak to 0.
    it.streak = lead > 0 ? std::max<int>(it.streak, 0) + 1 : lead < 0 ? std::min<int>(it.streak, 0) - 1 : 0;
    // The lead is this club's, so its sign is turned to count the result from the user's side.
    if (teamID != season.teamID && game.HasTeam(season.teamID)) it.ofUser.Add(-lead);
  }
  return it;
}

void CountGames(Series& series, const RunningSeason& season) {
  // The first side starts with its bonus, which therefore counts towards `victoryPoint` like games
  // won.
  series.wins = {series.row->bonusPoint, 0};
  for (const PlayedGame& game : season.games) {
    if (game.stage != series.row->seriesType || !game.HasTeam(series.teams[0])) continue;
    ++series.games;
    // A draw adds to the games played, which moves the home pattern on, but to neither side's
    // wins.
    if (int lead = game.LeadOf(series.teams[0]); lead != 0) ++series.wins[lead < 0];
  }
}

}  // namespace

std::vector<Standing> StandingsOf(const RunningSeason& season) {
  std::vector<Standing> clubs;
  for (int teamID : SeasonSpecTBL::GetData(season.level)->teams) clubs.push_back(StandingOf(season, teamID));
  std::ranges::stable_sort(clubs, std::greater(), [&](const Standing& it) {
    // Draws do not enter the rate, and the 1 prevents a division by zero before a club's first
    // decision.
    float rate = it.wins / std::max<float>(it.wins + it.losses, 1);
    // Clubs at 10-5 and 8-4 have the same rate, so the one with more wins leads. Losses separate
    // clubs without a win, and the user's club goes ahead in a full tie; other ties keep the order
    // of the table.
    return std::tuple(rate, it.wins, -it.losses, it.teamID == season.teamID);
  });
  std::map<int, int> placed;
  for (Standing& club : clubs) {
    club.place = ++placed[club.league];
    // Seeds alternate between the leagues: third place in league 1 gets 2 * (3 - 1) + 1 = 5.
    if (club.place <= kQualifiers && season.setting().isHasPostSeason)
      club.seed = kLeagues * (club.place - 1) + club.league;
  }
  return clubs;
}

Standing UserStanding(const RunningSeason& season) {
  std::vector<Standing> clubs = StandingsOf(season);
  return *std::ranges::find(clubs, season.teamID, &Standing::teamID);
}

Tally UsersTally(const RunningSeason& season) {
  SeasonSeries stage = IsPostSeasonSeries(season.stage) ? season.stage : SeasonSeries::PennantRace;
  Tally tally;
  for (const PlayedGame& game : season.games) {
    if (game.stage == stage && game.HasTeam(season.teamID)) tally.Add(game.LeadOf(season.teamID));
  }
  return tally;
}

int Series::winner() const {
  // With a bonus of 1 and a `victoryPoint` of 3, the first side needs two wins and the second
  // three.
  return wins[0] >= row->victoryPoint ? teams[0] : wins[1] >= row->victoryPoint ? teams[1] : 0;
}

int Series::homeTeamOfNextGame() const {
  auto pattern = SeasonPostSeasonTBL::GetScheduleDataList(row->seriesType);
  // The pattern repeats when a series outlasts it, as draws can cause. A `homeTeam` of 1 means the
  // first side, any other value the second.
  return teams[At(pattern, games % std::max(Count(pattern), 1))->homeTeam != 1];
}

std::vector<Series> SeriesOf(const RunningSeason& season, SeasonSeries stage) {
  if (!IsPostSeasonSeries(stage)) return {};
  std::map<int, int> teamOfSeed;
  for (const Standing& club : StandingsOf(season)) {
    if (club.seed != 0) teamOfSeed[club.seed] = club.teamID;
  }
  // Each stage needs the winners of the one before, so this recurses until it reaches a stage
  // outside the post-season, which yields an empty list.
  std::vector<Series> before = SeriesOf(season, SeasonSeries(ToInt(stage) - 1)), all;
  for (const PostSeasonMatchData* row : SeasonPostSeasonTBL::GetMatchDataList(kBracket)) {
    if (row->seriesType != stage) continue;
    // A seed number that no club holds gives team 0, which marks a side that is still waiting.
    Series series{row, {teamOfSeed[row->firstSeedNo], teamOfSeed[row->secondSeedNo]}};
    for (const Series& earlier : before) {
      if (earlier.row->nextSeriesMatchNo == row->seriesMatchNo)
        At(series.teams, earlier.row->nextSeriesSeedNo - 1) = earlier.winner();
    }
    // The games are counted by the first side's team, so both sides must be filled in before this.
    CountGames(series, season);
    all.push_back(series);
  }
  return all;
}

std::set<std::pair<int, int>> PairsOfRound(const RunningSeason& season) {
  std::set<std::pair<int, int>> pairs;
  if (season.stage == SeasonSeries::PennantRace) {
    for (const SeasonScheduleData& row : SeasonScheduleTBL::GetSchedule(season.level)) {
      // `season.round` counts the rounds already booked, so the due one is the next.
      if (row.round == season.round + 1) pairs.emplace(row.awayTeamID, row.homeTeamID);
    }
  }
  for (const Series& series : SeriesOf(season, season.stage)) {
    int home = series.homeTeamOfNextGame();
    // The index is 1 if the first side is at home, which picks the other side as the away team.
    if (series.winner() == 0) pairs.emplace(series.teams[series.teams[0] == home], home);
  }
  return pairs;
}

bool IsUsersTurn(const RunningSeason& season) {
  return std::ranges::any_of(PairsOfRound(season),
                             [&](auto pair) { return pair.first == season.teamID || pair.second == season.teamID; });
}

bool IsWholeRound(const RunningSeason& season, std::span<const PlayedGame> games) {
  std::set<std::pair<int, int>> pairs;
  for (const PlayedGame& game : games) pairs.emplace(game.away.teamID, game.home.teamID);
  // The set merges repeated pairs, so comparing sizes rejects a game that is listed twice. An
  // empty list is refused even if no game is due.
  return !games.empty() && pairs.size() == games.size() && pairs == PairsOfRound(season);
}

int UsersLead(const RunningSeason& season, std::span<const PlayedGame> games) {
  const PlayedGame* game = FindIf(games, [&](const PlayedGame& it) { return it.HasTeam(season.teamID); });
  return game ? game->LeadOf(season.teamID) : 0;
}

void BookRound(RunningSeason& season, std::span<const PlayedGame> games) {
  ++season.round;
  for (PlayedGame game : games) {
    game.stage = season.stage;
    game.round = season.round;
    season.games.push_back(game);
  }
  // With the round and its games booked, this looks at the following round. If no pair is due
  // there, the stage is over.
  if (PairsOfRound(season).empty()) season.MoveTo(SeasonSeries(ToInt(season.stage) + 1));
}

}  // namespace StandIn
