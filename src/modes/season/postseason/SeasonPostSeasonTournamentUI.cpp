#include "modes/season/postseason/SeasonPostSeasonTournamentUI.h"

#include "app/frame/Config.h"
#include "app/text/TextUtility.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "modes/season/postseason/PostSeason.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonPostSeasonTournamentUI)

using namespace Manage::Utility;
using Season::PostSeasonSchedule;
using enum SeasonSeries;

namespace {

constexpr const char* kSides[] = {"Team1", "Team2"};

/// Null for a side that still waits for its club.
const TeamGroupData* ClubOf(const PostSeasonSchedule::TEAM& side) {
  return side.isValid() ? TeamGroupTBL::GetData(GetTeamNoFromTeamID(side.teamID)) : nullptr;
}

/// Returns the box of the drawn bracket that shows a series; `position` is the series' index in the schedule. The
/// champion's box follows that of the final.
std::optional<int> SlotOf(SeasonSeries stage, int position, int league) {
  constexpr int kFirstStage[] = {0, 1, 5, 6}, kSecondStage[] = {2, 3, 7, 8};
  if (stage == PostSeason_C && HasIndex(kFirstStage, position)) return kFirstStage[position];
  if (Config::isRJV() && stage != PostSeason_C) return ToInt(stage) - ToInt(PostSeason_C);
  if (Config::isDHUZ() && stage == PostSeason_S) return 0;
  if (!Config::isQSL()) return {};
  if (position -= Count(kFirstStage); stage == PostSeason_B && HasIndex(kSecondStage, position))
    return kSecondStage[position];
  if (stage == PostSeason_A) return league == 1 ? 4 : 9;
  if (stage == PostSeason_S) return 10;
  return {};
}

void ShowSide(const Ref<Object>& slot, int index, const PostSeasonSchedule::TEAM& team,
              const PostSeasonSchedule& series) {
  Ref<Object> side = slot ? slot->Find(kSides[index]) : nullptr;
  const TeamGroupData* club = ClubOf(team);
  if (!side || !club) return;
  side->SetActive(true);
  Unit::TeamMarks::SetSymbol(side->Find<Sprite>("sprite_logo"), team.teamID, UnitEnum::TeamSymbol::Symbol_64, false);
  UIUtil::SetLabel(side, "Label_name", GetString(club->teamNameShortNo));
  UIUtil::SetLabel(side, "wincount", std::to_string(team.winCount));
  UIUtil::SetActive(side->Find("line"), series.winTeamID() == team.teamID);
  UIUtil::SetActive(side->Find("LoseBg"), series.loseTeamID() == team.teamID);
  UIUtil::SetActive(side->Find("Mine"), team.isUserTeam);
}

}  // namespace

void SeasonPostSeasonTournamentUI::Describe(Fields& f) { FIELD(SeriesItem); }

void SeasonPostSeasonTournamentUI::Apply(const Season::PostSeason& postSeason) {
  for (const Ref<Object>& slot : SeriesItem) {
    for (const char* side : kSides) UIUtil::SetActive(slot->Find(side), false);
  }
  int slot = 0;
  for (int position = 0; position < Count(postSeason.schedules); ++position) {
    const PostSeasonSchedule& series = *postSeason.schedules[position];
    const TeamGroupData* firstClub = ClubOf(series.firstTeam);
    if (!firstClub || !IsPostSeasonSeries(series.seriesType)) continue;
    slot = SlotOf(series.seriesType, position, firstClub->teamLeague).value_or(slot);

    // Except in the final, the second team is drawn on top. It is the winner of an earlier series, for which the first
    // team has waited.
    bool isFinal = series.seriesType == PostSeason_S;
    ShowSide(AtOrEmpty(SeriesItem, slot), isFinal ? 0 : 1, series.firstTeam, series);
    ShowSide(AtOrEmpty(SeriesItem, slot), isFinal ? 1 : 0, series.secondTeam, series);
    if (isFinal && series.winTeam()) ShowSide(AtOrEmpty(SeriesItem, slot + 1), 0, *series.winTeam(), series);
  }
}
