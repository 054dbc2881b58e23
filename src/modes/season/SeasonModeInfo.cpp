#include "modes/season/SeasonModeInfo.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "league/TeamUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"

using namespace Manage::Utility;

static Ptr<SeasonModeInfo> Dated(const SeasonInfo& season) {
  auto info = MakePtr<SeasonModeInfo>();
  info->seriesNo = ToInt(season.seriesType);
  info->seasonYear = season.seasonYear();
  info->seasonLevel = season.seasonLevel();
  info->seasonRound = season.roundNumber;
  return info;
}

Ptr<SeasonModeInfo> SeasonModeInfo::MakeModeInfo(const SeasonManager& seasonMgr, int awayTeamId, int homeTeamId) {
  auto groupOf = [&](int teamID) {
    Ptr<Season::Team> team = seasonMgr.teamMgr.FindTeam(teamID);
    return team ? TeamInfo{team->league(), team->division()} : TeamInfo{};
  };
  Ptr<SeasonModeInfo> info = Dated(seasonMgr.seasonInfo);
  info->awayValue = seasonMgr.GetSeasonModeValue(seasonMgr.seriesType(), awayTeamId);
  info->homeValue = seasonMgr.GetSeasonModeValue(seasonMgr.seriesType(), homeTeamId);
  info->awayTeam = groupOf(awayTeamId);
  info->homeTeam = groupOf(homeTeamId);
  return info;
}

Ptr<SeasonModeInfo> SeasonModeInfo::MakeHRDerbyInfo(const SeasonInfo& seasonInfo) {
  Ptr<SeasonModeInfo> info = Dated(seasonInfo);
  info->isHRDerby = true;
  return info;
}

std::string SeasonModeInfo::GetModeString() const {
  constexpr StringId kHomeRunDerby{910184}, kStageAndDay{910167}, kStageAndGame{820001};
  if (isHRDerby) return GetStringFormat(kHomeRunDerby, seasonYear);
  return GetStringFormat(isPennantRace() ? kStageAndDay : kStageAndGame, seasonYear,
                         Season::App::Utility::GetSeasonSeriesName(seasonSeries()), seasonRound);
}

std::string SeasonModeInfo::GetValueString(bool isAway) const {
  constexpr StringId kLeague{910011}, kSeriesWins{820002}, kPlace{900414};
  const TeamInfo& team = isAway ? awayTeam : homeTeam;
  int value = isAway ? awayValue : homeValue;
  // The all-star sides belong to no league and have no rank.
  if (team.leagueNo == 0) return {};
  std::string league = Config::isQSL() ? GetLeagueString(team.leagueNo) : GetString(kLeague);
  if (!isPennantRace()) return GetStringFormat(kSeriesWins, league, std::max(value, 0));
  std::string division = Config::isQSL() ? GetDivisionString(team.divisionNo) + " " : "";
  return Format("{0} - {1}{2}", league, division, GetStringFormat(kPlace, std::max(value, 1)));
}
