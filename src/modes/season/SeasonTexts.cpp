#include "modes/season/SeasonTexts.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/tables/TeamGroupTBL.h"
#include "cards/utility/TeamUtility.h"
#include "match/core/MatchTypes.h"
#include "user/UserBase.h"

using namespace Manage::Utility;
using enum SeasonSeries;

namespace Season::App::Utility {
namespace {

/// Where each league has a bracket of its own: what the user last won, or reached.
std::string LeagueResultName(int rank, int league) {
  auto with = [&](int format, SeasonSeries series) {
    return GetStringFormat(format, GetPostSeasonSeriseTypeNameID(series, league));
  };
  switch (SeasonSeries lost{rank}) {
    case PostSeason_C:
    case PostSeason_B:
    case PostSeason_A:  // Which the first seed reaches without winning a series.
      return with(911205, lost);
    case PostSeason_S:
      return with(911204, PostSeason_A);
    default:
      return with(911203, PostSeason_S);
  }
}

}  // namespace

std::string GetSeasonRoundName(int noRound) { return GetStringFormat(911621, noRound); }

std::string GetSeasonGameName(int noGame) { return GetStringFormat(820601, noGame); }

std::string GetSeasonSeriesName(SeasonSeries series) {
  if (series == SeasonSeries::PennantRace) return GetString(911038);
  return IsPostSeasonSeries(series) ? GetString(GetPostSeasonSeriseTypeNameID(series, false)) : "-";
}

std::string GetSeasonInningTypeName(int inning, Match::InningType inningType) {
  return GetStringFormat(911043, inning, GetString(inningType == Match::InningType::Top ? 910020 : 910021));
}

int GetPostSeasonSeriseTypeNameID(SeasonSeries type, bool isShortName) {
  return IsPostSeasonSeries(type) ? (isShortName ? 900416 : 911039) + ToInt(type) - ToInt(PostSeason_C) : 0;
}

std::string GetPostSeasonSeriseTypeNameID(SeasonSeries type, int league) {
  if (!IsPostSeasonSeries(type)) return {};
  const std::string& name = GetString(GetPostSeasonSeriseTypeNameID(type, true));
  return type == PostSeason_S || !Config::isQSL() ? name : GetStringFormat(820005, GetLeagueString(league), name);
}

std::string GetUserSeriesName(SeasonSeries type) {
  const TeamGroupData* club = TeamGroupTBL::GetData(UserBase::Inst().TeamNo());
  return GetPostSeasonSeriseTypeNameID(type, club ? club->teamLeague : 1);
}

std::string GetSeasonResultTitle(SeasonSeries type, int userLeague) {
  if (type > PennantResult) return GetString(900423);
  return Config::isQSL() ? Format("{0}\n{1}", GetLeagueString(userLeague), GetString(900422)) : GetString(900422);
}

std::string GetPostSeasonSeriseResultName(int rank, int league) {
  if (rank < ToInt(PostSeason_C) || rank > kChampionRank) return {};
  if (Config::isQSL()) return LeagueResultName(rank, league);
  auto inFinal = [](int outcome) { return Format("{0} {1}", GetString(911042), GetString(outcome)); };
  if (rank == kChampionRank) return inFinal(911725);
  if (rank == ToInt(PostSeason_S)) return Config::isRJV() || Config::isDHUZ() ? inFinal(911726) : "";
  return Config::isRJV() ? GetStringFormat(900414, kChampionRank + 1 - rank) : "";
}

std::string GetLineupItemPitcherName(int slotIndex) {
  constexpr int kNames[] = {900026, 900026, 900026, 900026, 900026, 900034, 900035, 900036, 900037, 900038, 900028};
  return HasIndex(kNames, slotIndex) ? GetString(kNames[slotIndex]) : "--";
}

}  // namespace Season::App::Utility
