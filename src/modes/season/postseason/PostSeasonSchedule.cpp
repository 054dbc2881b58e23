#include "modes/season/postseason/PostSeasonSchedule.h"

#include "app/helpers/Debug.h"
#include "app/helpers/Lists.h"
#include "modes/season/standings/TeamManager.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"

namespace Season {

PostSeasonSchedule::PostSeasonSchedule(const PostSeasonMatchData& row)
    : seriesType(row.seriesType),
      seriesMatchNo(row.seriesMatchNo),
      nextSeriesMatchNo(row.nextSeriesMatchNo),
      nextSeriesSeedNo(row.nextSeriesSeedNo),
      maxWinCount(row.victoryPoint),
      firstTeam{.seedNo = row.firstSeedNo, .teamID = firstTeamKey, .bounsPoint = row.bonusPoint},
      secondTeam{.seedNo = row.secondSeedNo, .teamID = secondTeamKey} {}

bool PostSeasonSchedule::SeatTeam(TEAM& side, const TeamManager& teamMgr) {
  if (Ptr<Team> team = teamMgr.FindTeamBySeedNo(side.seedNo)) {
    side.teamID = team->teamID;
    side.isUserTeam = team->isUserTeam;
    team->gameCount = 0;
  }
  if (!side.isValid()) {
    Debug::LogErrorFormat("[SEASON] {0} {1}.Team(seed.{2}) find is failed!", seriesType,
                          &side == &firstTeam ? "First" : "Second", side.seedNo);
  }
  return side.isValid();
}

bool PostSeasonSchedule::ApplyMatchSchedule(const TeamManager& teamMgr) {
  matchSchedule.Clear();
  for (TEAM* side : {&firstTeam, &secondTeam}) {
    if (side->seedNo > 0 && !SeatTeam(*side, teamMgr)) return false;
  }
  while (matchSchedule.matchCount() < minMatchCount()) {
    if (!MakeUpSchedule()) return false;
  }
  return matchSchedule.matchCount() > 0;
}

bool PostSeasonSchedule::MakeUpSchedule() {
  auto teamOf = [&](int key) { return (key == firstTeamKey ? firstTeam : secondTeam).teamID; };
  auto pattern = SeasonPostSeasonTBL::GetScheduleDataList(seriesType);
  for (const PostSeasonScheduleData* row : pattern) {
    matchSchedule.Add({.roundNumber = matchSchedule.matchCount() + 1,
                       .roundMatch = seriesMatchNo,
                       .awayTeamID = teamOf(row->awayTeam),
                       .homeTeamID = teamOf(row->homeTeam),
                       .isUserMatch = isUserMatch()});
  }
  return !pattern.empty();
}

bool PostSeasonSchedule::ApplyMatchTeam(int teamKey, int seedNo, const TeamManager& teamMgr) {
  TEAM& side = teamKey == firstTeamKey ? firstTeam : secondTeam;
  if (side.seedNo > 0) {
    Debug::LogErrorFormat("[SEASON] {0} has seed {1} where seed {2} belongs", seriesType, side.seedNo, seedNo);
    return false;
  }
  side.seedNo = seedNo;
  if (!SeatTeam(side, teamMgr)) return false;
  for (const auto& game : matchSchedule.matchInfos) {
    if (game->awayTeamID == teamKey) game->ResetAwayTeamID(side.teamID, isUserMatch());
    if (game->homeTeamID == teamKey) game->ResetHomeTeamID(side.teamID, isUserMatch());
  }
  return true;
}

void PostSeasonSchedule::RefreshSeries(const TeamManager& teamMgr) {
  OtherRecord first;
  for (const auto& game : GatherResultMatches(0)) {
    int homeLead = game->homeTeamScore - game->awayTeamScore;
    first.Result(game->homeTeamID == firstTeam.teamID ? homeLead : -homeLead);
  }
  firstTeam.winCount = secondTeam.loseCount = first.winCount;
  firstTeam.loseCount = secondTeam.winCount = first.loseCount;
  firstTeam.drawCount = secondTeam.drawCount = first.drawCount;

  if (firstTeam.gamePoint() >= maxWinCount) winnerKey = firstTeamKey;
  if (secondTeam.gamePoint() >= maxWinCount) winnerKey = secondTeamKey;
  if (!isSeriesEnding() && matchSchedule.matchCount() < first.drawCount + minMatchCount()) MakeUpSchedule();
  for (int teamID : {firstTeam.teamID, secondTeam.teamID}) {
    if (Ptr<Team> team = teamMgr.FindTeam(teamID)) team->gameCount = first.gameCount();
  }
}

Matches PostSeasonSchedule::GatherResultMatches(int startRoundIndex) const {
  return Those(matchSchedule.matchInfos,
               [&](const auto& game) { return game->isMatchEnd && game->roundIndex() >= startRoundIndex; });
}

const PostSeasonSchedule::TEAM* PostSeasonSchedule::SideOf(int teamId) const {
  return firstTeam.teamID == teamId ? &firstTeam : secondTeam.teamID == teamId ? &secondTeam : nullptr;
}

const PostSeasonSchedule::TEAM* PostSeasonSchedule::winTeam() const {
  if (!isSeriesEnding()) return nullptr;
  return winnerKey == firstTeamKey ? &firstTeam : &secondTeam;
}

const PostSeasonSchedule::TEAM* PostSeasonSchedule::loseTeam() const {
  if (!isSeriesEnding()) return nullptr;
  return winnerKey == firstTeamKey ? &secondTeam : &firstTeam;
}

}  // namespace Season
