#include "modes/teams/ShowTeam.h"

#include "league/TeamUtility.h"
#include "modes/season/standings/Team.h"
#include "modes/versus/records/MatchTeam.h"
#include "team/widgets/TeamInfoUI.h"

namespace Unit {

void ShowTeam(TeamInfoUI& widget, const Match::TeamInfo& team) { widget.Apply(team); }

void ShowTeam(TeamInfoUI& widget, const Season::Team& team) {
  widget.ApplyTeam(team.teamID);
  if (!widget.userBase.label_UserName) return;
  widget.SetUserName(
      Manage::Utility::GetTeamNameFromID(team.teamID, UnitEnum::Language::Korean, UnitEnum::Length::Full));
  widget.SetUserNation(0, true);
  widget.SetIsUserTeam(team.isUserTeam);
}

void ShowTeam(TeamInfoUI& widget, const Versus::MatchTeam& team) {
  widget.ApplyTeam(team.teamID);
  widget.SetUserName(team.teamName);
  widget.SetTeamUniIcon(team.teamUniformID);
}

}  // namespace Unit
