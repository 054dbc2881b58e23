#include "modes/season/SeasonModeInfo.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/utility/TeamUtility.h"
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
  if (isHRDerby) return GetStringFormat(910184, seasonYear);
  return GetStringFormat(isPennantRace() ? 910167 : 820001, seasonYear,
                         Season::App::Utility::GetSeasonSeriesName(seasonSeries()), seasonRound);
}

std::string SeasonModeInfo::GetValueString(bool isAway) const {
  const TeamInfo& team = isAway ? awayTeam : homeTeam;
  int value = isAway ? awayValue : homeValue;
  // The all-star sides belong to no league and have no rank.
  if (team.leagueNo == 0) return {};
  std::string league = Config::isQSL() ? GetLeagueString(team.leagueNo) : GetString(910011);
  if (!isPennantRace()) return GetStringFormat(820002, league, std::max(value, 0));
  std::string division = Config::isQSL() ? GetDivisionString(team.divisionNo) + " " : "";
  return Format("{0} - {1}{2}", league, division, GetStringFormat(900414, std::max(value, 1)));
}
