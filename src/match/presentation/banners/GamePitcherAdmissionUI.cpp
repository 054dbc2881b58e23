#include "match/presentation/banners/GamePitcherAdmissionUI.h"

#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "match/records/RecordUtility.h"

COMPONENT(GamePitcherAdmissionUI)

void GamePitcherAdmissionUI::Describe(Fields& f) { FIELDS(unit_playerBase, unit_playerRecord); }

bool GamePitcherAdmissionUI::IsShownIn(StateType state) const {
  if (state == StateType::ChangePlayer) return gameMgr().defenseTeam->changePlayerRole == E_PLAYER_POSITION::ePP_P;
  return state == StateType::PitcherAdmission;
}

void GamePitcherAdmissionUI::Apply() {
  const Match::Team& team = *gameMgr().defenseTeam;
  int teamID = team.teamInfo->teamID;
  unit_playerBase->Apply(team.pitcher()->playerBase);
  unit_playerBase->SetTeamEmblemFromTeamID(teamID, UnitEnum::TeamEmblem::Emblem_Primart);
  unit_playerBase->SetTeamColorFromTeamID(teamID, 1);
  unit_playerBase->SetTeamSubColorFromTeamID(teamID, Match::TeamDisplay::kWash);
  unit_playerRecord->Apply(Manage::Utility::GetRecord(false));
}
