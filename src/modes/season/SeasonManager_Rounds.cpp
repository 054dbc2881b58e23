#include "app/helpers/Debug.h"
#include "match/core/DataManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/schedule/MatchUtility.h"

using namespace Season;

namespace {

/// The games of the current round, which is a day of the schedule; null at a stage of the season without games.
MatchPlaying* OpenRound(SeasonManager& season) {
  if (season.seriesType() == SeasonSeries::PennantRace) return &season.pennantRace.matchPlaying;
  return season.isPostSeason() ? &season.postSeason.matchPlaying : nullptr;
}

/// Returns whether the step has worked, and logs a failure.
bool Checked(bool hasWorked, const SeasonManager& season, std::string_view step) {
  if (!hasWorked)
    Debug::LogErrorFormat("[SEASON] {0} no.{1} {2} failed!", season.seriesType(), season.roundNumber(), step);
  return hasWorked;
}

}  // namespace

bool SeasonManager::ApplyPostSeason() {
  return Checked(postSeason.isValid && postSeason.ApplySeries(seasonInfo.postSeasonCase), *this,
                 "post-season-series") &&
         Checked(postSeason.ApplySchedules(teamMgr), *this, "post-season-schedules");
}

bool SeasonManager::ApplyNextSeries(SeasonSeries nextSeries) {
  return Checked(postSeason.isValid && postSeason.ApplyNextSeries(teamMgr, nextSeries), *this, "next-series");
}

bool SeasonManager::ApplyNextRound() {
  if (!OpenRound(*this)) return false;
  if (isPostSeason()) return Checked(postSeason.ApplyNextRound(seasonInfo), *this, "next-round");
  ClearAllStarTeams();
  return Checked(pennantRace.ApplyNextRound(seasonInfo), *this, "next-round");
}

bool SeasonManager::ApplyMatchStart() {
  MatchPlaying* round = OpenRound(*this);
  return round && !round->IsRoundEnd() && Checked(round->ApplyMatchStart(*this), *this, "match start");
}

bool SeasonManager::ApplyMatchResult() {
  MatchPlaying* round = OpenRound(*this);
  return round && Checked(round->ApplyMatchResult(*matchDataMgr, isPennantRace()), *this, "match result");
}

bool SeasonManager::ApplyRoundFinish(bool isUserMatch, bool isRandom) {
  if (isUserMatch && !ApplyMatchResult()) return false;
  while (ApplyMatchStart()) {
    Utility::ApplySimulationEx(matchDataMgr, isRandom);
    if (!ApplyMatchResult()) return false;
  }
  MatchPlaying* round = OpenRound(*this);
  return round && round->IsRoundEnd();
}

bool SeasonManager::ApplyRoundResult() {
  if (!OpenRound(*this)) return false;
  if (isPostSeason()) return Checked(postSeason.ApplyRoundResult(teamMgr, seriesType()), *this, "end-round");
  leaders.Forget();
  return Checked(pennantRace.ApplyRoundResult(*this), *this, "end-round");
}

const MatchPlaying* SeasonManager::GetMatchPlaying() const {
  if (isPostSeason()) return &postSeason.matchPlaying;
  return isPennantRace() && pennantRace.isValid ? &pennantRace.matchPlaying : nullptr;
}

Ptr<MatchPlay> SeasonManager::GetUserMatchPlay() const {
  const MatchPlaying* round = GetMatchPlaying();
  if (!round) return nullptr;
  Ptr<MatchPlay> allStarGame = round->FindMatchPlayByTeamID(events.userAllStarTeamID);
  return allStarGame ? allStarGame : round->FindMatchPlayByTeamID(userTeamID());
}

int SeasonManager::GetUserMatchNo() const {
  Ptr<MatchPlay> game = GetUserMatchPlay();
  return game ? game->userMatchNo() : 0;
}

int SeasonManager::GetMatchPlayNo() const {
  Ptr<MatchPlay> game = seasonInfo.isPennantRaceResult() ? nullptr : GetUserMatchPlay();
  return game ? game->gameNo() : 0;
}

int SeasonManager::GetSeasonModeValue(SeasonSeries type, int teamId) const {
  if (type == SeasonSeries::PennantRace) {
    Ptr<Team> team = teamMgr.FindTeam(teamId);
    return team ? team->ranking() : -1;
  }
  auto series = postSeason.FindScheduleByTeam(type, teamId);
  return series ? series->GetTeamWinCount(teamId) : -1;
}
