#include "team/create/TeamCreateFinalSceneUI.h"

#include "engine/scene/FieldList.h"
#include "league/tables/TeamGroupTBL.h"
#include "team/create/TeamCreateManager.h"
#include "team/widgets/TeamInfoUI.h"

TEMPLATE("TeamCreate/TeamCreateFinalSceneUI", TeamCreateFinalSceneUI)

void TeamCreateFinalSceneUI::Describe(Fields& f) {
  TeamCreateStepUI::Describe(f);
  FIELDS(teaminfo, leagueLook);
}

void TeamCreateFinalSceneUI::Apply() {
  const TeamCreateManager& choice = TeamCreateManager::Inst();
  teaminfo->SetTeamEmblemFromTeamNO(choice.teamNo, UnitEnum::TeamEmblem::Emblem_Primart_main);
  teaminfo->SetTeamNameFromTeamNO(choice.teamNo, UnitEnum::Language::Korean, UnitEnum::Length::Full);
  teaminfo->SetTeamColorFromTeamNO(choice.teamNo, 0.4f);
  teaminfo->SetUserNation(choice.nation, true);
  teaminfo->SetUserName(choice.teamName);
  if (auto* club = TeamGroupTBL::GetData(choice.teamNo)) leagueLook.ApplyLeagueUI(club->teamLeague, club->teamDivision);
}
