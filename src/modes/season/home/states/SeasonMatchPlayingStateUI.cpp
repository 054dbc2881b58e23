#include "modes/season/home/states/SeasonMatchPlayingStateUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonMatchPlayingStateUI)

/// Shows the club and returns its league.
static int ShowClub(Unit::TeamInfoUI& side, int teamID) {
  side.SetTeamNameFromTeamID(teamID, UnitEnum::Language::Korean, UnitEnum::Length::Short);
  side.SetTeamEmblemFromTeamID(teamID, UnitEnum::TeamEmblem::Emblem_Primart);
  side.SetTeamColorFromTeamID(teamID);
  const TeamGroupData* group = Manage::Utility::GetTeamGroupData(Manage::Utility::GetTeamNoFromTeamID(teamID));
  return group ? group->teamLeague : 0;
}

void SeasonMatchPlayingStateUI::Describe(Fields& f) {
  SeasonMatchStateUI::Describe(f);
  FIELDS(label_MatchInning, label_MatchScore, uiAwayTeam, uiHomeTeam);
}

void SeasonMatchPlayingStateUI::SetResumeInfo(const Season::ResumeInfo& resume) {
  UIUtil::SetLabel(label_MatchInning, Season::App::Utility::GetSeasonInningTypeName(resume.inning, resume.inningType));
  UIUtil::SetLabel(label_MatchScore, Format("{0}:{1}", resume.awayScore, resume.homeScore));
}

void SeasonMatchPlayingStateUI::Refresh() {
  const SeasonManager& season = SeasonManager::Inst();
  SetResumeInfo(season.resumeInfo);
  auto game = season.GetUserMatchPlay();
  if (game)
    SetActiveInterLeagueInfo(ShowClub(*uiAwayTeam, game->awayTeamID()) != ShowClub(*uiHomeTeam, game->homeTeamID()));
}
