/*
 * Takes a round from its list of games to booked records. `ApplyNextRound` or `ApplyNextRoundEx`
 * collects the games, then `ApplyMatchStart` and `ApplyMatchResult` take turns, with the match
 * played or simulated in between. The game number carried by `DataManager` links a result to its
 * game. Once no game is open, `ApplyRoundResult` writes everything into schedule and teams, one
 * time per round.
 */
#include "modes/season/schedule/MatchPlaying.h"

#include "app/helpers/Debug.h"
#include "app/helpers/Lists.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonModeInfo.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/tables/SeasonAllStarDefineTBL.h"
#include "modes/teams/TeamFactory.h"

namespace Season {
namespace {

void BuildTeam(const SeasonManager& sMgr, Match::FieldType side, int teamID) {
  Ptr<Team> club = sMgr.teamMgr.FindTeam(teamID);
  // An unknown team, such as an all-star side without a club, is built with 0 as its starter.
  int starter = club ? club->starter() : 0;
  if (sMgr.seasonInfo.IsUserTeam(teamID)) {
    TeamFactory::BuildSeasonMyTeam(*sMgr.matchDataMgr, side, teamID, starter, true);
  } else {
    TeamFactory::Strength strength = Utility::GetSeasonDifficultStrength(sMgr.seasonLevel());
    strength.playstyle = Utility::GetSeasonTeamPlayStyle(teamID);
    TeamFactory::BuildSeasonAITeam(*sMgr.matchDataMgr, side, teamID, starter, strength, false);
  }
}

/// Adds a finished game to the records of one of its teams.
void Book(Team& team, const MatchPlay& game, bool isPennantRace) {
  const Match::GameResult& result = game.matchResult;
  // Each game is booked twice, once from either side, so lines and margin have to be those of this
  // team.
  bool isHome = team.teamID == game.homeTeamID();
  const TeamRecord& lines = *(isHome ? result.homeTeamRecord : result.awayTeamRecord);
  // Post-season games go into a record of their own and leave the pennant race figures as they
  // are.
  if (!isPennantRace) return team.recordInfoPS.ApplyGameRecord(lines);
  int deltaScore = isHome ? result.homeDeltaScore() : result.awayDeltaScore();
  team.ApplyGame(deltaScore, lines);
  // The user's opponent also keeps the margin as the user sees it: a `deltaScore` of -2 is passed
  // on as 2.
  if (game.isUserMatch() && !team.isUserTeam) team.recordInfo.otherRecord.Result(-deltaScore);
}

bool Refuse(int gameNo, std::string_view why) {
  Debug::LogErrorFormat("[SEASON] match({0}) result {1}!", gameNo, why);
  return false;
}

}  // namespace

bool MatchPlaying::ApplyNextRound(int round, const Matches& matches) {
  // Also resets `isBooked` and `mvpRecord`, so the new round can be booked again.
  Clear();
  roundNumber = round;
  for (const auto& game : matches) {
    if (game->roundNumber == round) roundMatches.push_back(MakePtr<MatchPlay>(game, false));
  }
  return !roundMatches.empty();
}

bool MatchPlaying::ApplyNextRoundEx(int round, const Matches& matches, int asIndex) {
  // The round's games must be collected first, because the event numbers are read from them.
  if (!ApplyNextRound(round, matches)) return false;
  // With `asIndex` 0 and event number 1 the all-star game is due; with `asIndex` 1 it has been
  // held and the normal games stay.
  if (!IsPlayAllStar(asIndex)) return true;
  // This game is not part of the schedule, so its result leaves the day's real games open. They
  // are collected when the round is opened again with a higher `asIndex`. The event numbers are
  // copied because the games that hold them are replaced below.
  MatchInfo game{.roundNumber = round,
                 .roundMatch = 1,
                 .awayTeamID = SeasonAllStarDefine::aTeamID(),
                 .homeTeamID = SeasonAllStarDefine::bTeamID(),
                 .hrDerbyIndex = GetHRDerby(),
                 .allStarIndex = GetAllStar(),
                 .isUserMatch = true};
  isAllStar = true;
  roundMatches = {MakePtr<MatchPlay>(MakePtr<MatchInfo>(game), true)};
  return true;
}

bool MatchPlaying::ApplyMatchStart(const SeasonManager& sMgr) const {
  Ptr<MatchPlay> game = FindMatchPlayByTeamID(sMgr.userTeamID());
  // The user's game comes first wherever it stands in the list. After that the remaining games
  // follow in list order, and false means that none is left.
  if (!game || game->IsExitsResult()) game = NextMatchPlay();
  if (!game) return false;

  Match::DataManager& matchMgr = *sMgr.matchDataMgr;
  // Has to come before the settings and teams are filled in, as it prepares the manager for a new
  // game.
  matchMgr.Initialize();
  matchMgr.setInfo.gameNo = game->gameNo();
  matchMgr.setInfo.gameLevel = Utility::GetSeasonDifficultAISensitive(sMgr.seasonLevel());
  matchMgr.setInfo.gameInning = Utility::gamePlayInning;
  matchMgr.setInfo.stadiumID = Utility::GetSeasonMatchStadiumID(game->homeTeamID(), game.get());
  matchMgr.setInfo.isWithDH = Manage::Utility::IsWithDHFromTeamID(game->homeTeamID());
  BuildTeam(sMgr, Match::FieldType::Home, game->homeTeamID());
  BuildTeam(sMgr, Match::FieldType::Away, game->awayTeamID());
  matchMgr.gameModeInfo = SeasonModeInfo::MakeModeInfo(sMgr, game->awayTeamID(), game->homeTeamID());
  return true;
}

bool MatchPlaying::ApplyMatchResult(Match::DataManager& matchMgr, bool isPickMVP) {
  // Refers into `matchMgr`, so it must not be used after `Destroy`.
  const Match::GameResult& result = *matchMgr.gameResult;
  if (!result.isValid()) return Refuse(matchMgr.gameNo(), "not valid");
  Ptr<MatchPlay> game = FindMatchPlayByGameNo(matchMgr.gameNo());
  if (!game) return Refuse(matchMgr.gameNo(), "- match find failed");
  // The number alone is not enough: away and home have to match too. A refused result leaves both
  // the round and `matchMgr` unchanged.
  if (game->awayTeamID() != matchMgr.awayTeamID() || game->homeTeamID() != matchMgr.homeTeamID())
    return Refuse(matchMgr.gameNo(), "- match team error");

  if (isPickMVP && game->isUserMatch()) {
    if (Ptr<PlayerPoint> best = PlayerPosRanking::GetMatchMVP(result)) mvpRecord = best->record;
  }
  game->OnTeamInfo(matchMgr.teamMgr->awayTeam(), matchMgr.teamMgr->homeTeam());
  game->OnMatchResult(result);
  // Comes last, once the teams and the result have been handed to the game.
  matchMgr.Destroy();
  return true;
}

bool MatchPlaying::ApplyRoundResult(const TeamManager& teamMgr, bool isPennatRace) {
  // The order matters: `isBooked` is set only when the round is over, so a call made too early
  // doesn't block the later one.
  if (!IsRoundEnd() || std::exchange(isBooked, true)) return false;
  for (const auto& game : roundMatches) {
    game->ApplyResult();
    // An all-star game counts for no club's records.
    if (isAllStar) continue;
    for (int teamID : {game->awayTeamID(), game->homeTeamID()}) {
      if (Ptr<Team> team = teamMgr.FindTeam(teamID)) Book(*team, *game, isPennatRace);
    }
  }
  return true;
}

// The test for an empty list is needed because `NextMatchPlay` finds nothing there either.
bool MatchPlaying::IsRoundEnd() const { return !roundMatches.empty() && !NextMatchPlay(); }

int MatchPlaying::EventOf(int MatchInfo::* event) const {
  for (const auto& game : roundMatches) {
    // The first number above 0 wins, so it is enough if one game of the round carries the event.
    if (int number = *game->matchInfo.*event; number > 0) return number;
  }
  return 0;
}

Ptr<MatchPlay> MatchPlaying::FindMatchPlayByGameNo(int gameNo) const {
  return FirstOrEmpty(roundMatches, [&](const auto& game) { return game->gameNo() == gameNo; });
}

Ptr<MatchPlay> MatchPlaying::FindMatchPlayByTeamID(int teamID) const {
  return FirstOrEmpty(roundMatches, [&](const auto& game) { return game->matchInfo->HasTeam(teamID); });
}

Ptr<MatchPlay> MatchPlaying::NextMatchPlay() const {
  return FirstOrEmpty(roundMatches, [](const auto& game) { return !game->IsExitsResult(); });
}

int MatchPlaying::GetMatchPlayNo(int teamID) const {
  Ptr<MatchPlay> game = FindMatchPlayByTeamID(teamID);
  return game ? game->gameNo() : 0;
}

MatchPlaying::PlayerRecords MatchPlaying::GatherAIPlayerRecords(int league) const {
  PlayerRecords records;
  for (const auto& game : roundMatches) {
    if (game->isUserMatch() || !game->IsExitsResult()) continue;
    const TeamGroupData* host = Utility::GetTeamGroupData(game->homeTeamID());
    // A home team without group data is not filtered out, whatever the league.
    if (league >= 1 && host && host->teamLeague != league) continue;
    for (const auto& side : {game->matchResult.homeTeamRecord, game->matchResult.awayTeamRecord}) {
      side->batterRecords.Gather(records.batters);
      side->pitcherRecords.Gather(records.pitchers);
    }
  }
  return records;
}

}  // namespace Season
