#include "modes/season/postseason/PostSeason.h"

#include "app/helpers/Debug.h"
#include "app/helpers/Lists.h"
#include "modes/season/SeasonInfo.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"

namespace Season {

static void Append(Matches& matches, const Matches& more) { matches.insert(matches.end(), more.begin(), more.end()); }

void PostSeason::Initialize() {
  Destroy();
  isValid = true;
}

bool PostSeason::ApplySeries(int seriesCase) {
  schedules.clear();
  for (const auto* row : SeasonPostSeasonTBL::GetMatchDataList(seriesCase))
    schedules.push_back(MakePtr<PostSeasonSchedule>(*row));
  return !schedules.empty();
}

bool PostSeason::ApplySchedules(const TeamManager& teamMgr) {
  for (const Series& series : schedules) {
    if (series->ApplyMatchSchedule(teamMgr)) continue;
    Debug::LogErrorFormat("[SEASON] PostSeason({0}) match({1}) is error!", series->seriesType, series->seriesMatchNo);
    return false;
  }
  return true;
}

bool PostSeason::ApplyNextSeries(const TeamManager& teamMgr, SeasonSeries nextSeriesType) {
  if (nextSeriesType > SeasonSeries::PostSeason_S) return true;
  for (const Series& series : SeriesOf(SeasonSeries{ToInt(nextSeriesType) - 1})) {
    Series next = FindScheduleByMatchNo(nextSeriesType, series->nextSeriesMatchNo);
    if (!series->isSeriesEnding() || !next) {
      Debug::LogErrorFormat("[SEASON] next {0}.{1} is failed!", nextSeriesType, series->nextSeriesMatchNo);
      return false;
    }
    int key = series->nextSeriesSeedNo;
    if (key != PostSeasonSchedule::firstTeamKey && key != PostSeasonSchedule::secondTeamKey) continue;
    if (!next->ApplyMatchTeam(key, series->winTeamSeedNo(), teamMgr)) return false;
  }
  return true;
}

bool PostSeason::ApplyNextRound(const SeasonInfo& sInfo) {
  Matches games;
  for (const Series& series : SeriesOf(sInfo.seriesType)) {
    if (series->isSeriesEnding()) continue;
    Append(games, series->GatherRoundMatches(sInfo.roundNumber));
    if (games.empty()) return false;
  }
  return !games.empty() && matchPlaying.ApplyNextRound(sInfo.roundNumber, games);
}

bool PostSeason::ApplyRoundResult(const TeamManager& teamMgr, SeasonSeries type) {
  if (!matchPlaying.ApplyRoundResult(teamMgr, false)) return false;
  for (const Series& series : SeriesOf(type)) {
    if (!series->isSeriesEnding()) series->RefreshSeries(teamMgr);
  }
  return true;
}

std::vector<PostSeason::Series> PostSeason::SeriesOf(SeasonSeries type) const {
  return Those(schedules, [&](const Series& series) { return series->seriesType == type; });
}

bool PostSeason::IsSeriesEnding(SeasonSeries type) const {
  return std::ranges::all_of(SeriesOf(type), [](const Series& series) { return series->isSeriesEnding(); });
}

bool PostSeason::IsSeriesEnable(SeasonSeries type) const {
  return std::ranges::all_of(SeriesOf(type), [](const Series& series) { return series->isSeriesEnable(); });
}

Matches PostSeason::GatherResultMatches(SeasonSeries type, int startRoundIndex) const {
  Matches games;
  for (const Series& series : SeriesOf(type)) Append(games, series->GatherResultMatches(startRoundIndex));
  return games;
}

Matches PostSeason::GatherDisplayMatches(SeasonSeries type, int round) const {
  Matches games;
  for (const Series& series : SeriesOf(type)) Append(games, series->GatherRoundMatches(round));
  return games;
}

PostSeason::Series PostSeason::FindScheduleByMatchNo(SeasonSeries type, int matchNo) const {
  return FirstOrEmpty(SeriesOf(type), [&](const Series& series) { return series->seriesMatchNo == matchNo; });
}

PostSeason::Series PostSeason::FindScheduleByMatchTeam(SeasonSeries type, int awayTeamID, int homeTeamID) const {
  return FirstOrEmpty(SeriesOf(type), [&](const Series& series) {
    return series->firstTeam.teamID == awayTeamID || series->firstTeam.teamID == homeTeamID;
  });
}

PostSeason::Series PostSeason::FindScheduleByTeam(SeasonSeries type, int teamID) const {
  return FirstOrEmpty(SeriesOf(type), [&](const Series& series) { return series->SideOf(teamID) != nullptr; });
}

PostSeason::Series PostSeason::FindScheduleByUserMatch(SeasonSeries type) const {
  return FirstOrEmpty(SeriesOf(type), [](const Series& series) { return series->isUserMatch(); });
}

int PostSeason::GetTeamIDByResult(SeasonSeries series, int matchNo, bool isWinner) const {
  Series found = FindScheduleByMatchNo(series, matchNo);
  return !found ? 0 : isWinner ? found->winTeamID() : found->loseTeamID();
}

}  // namespace Season
