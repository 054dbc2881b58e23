/*
 * Gives the screens of the derby's match one way to reach the derby and to draw a batter's card
 * and team. It keeps no state of its own: the derby comes from the match's data manager, and the
 * side passed in decides which team is used.
 */
#include "modes/season/derby/match/HRDerbyScreen.h"

#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"

using namespace Match;

namespace HRDerbyScreen {

// Needs a running match whose data manager holds a derby.
const HRDerby& derby() { return *Instance::dataMgr->hrDerby; }

void ShowCard(const Ref<CardUI>& card, const HRDerbyPlayerEx& side) {
  // The user's batter is looked for in the away team and his rival in the home team. One who is
  // not found there gets a card from his own player data.
  const Team& team = Instance::gameMgr->GetTeam(side.isUserCtrl() ? Match::FieldType::Away : Match::FieldType::Home);
  if (Ref<Player> batter = team.FindBatter(side.player->matchId())) return TeamDisplay::ShowCard(card, *batter);
  card->Apply(side.player->player);
  card->SetConditionActive(true, side.player->player->IsAwakening());
}

void ShowTeam(Unit::TeamInfoUI& widget, const HRDerbyPlayerEx& side) {
  int teamID = side.player->teamID;
  widget.SetTeamEmblemFromTeamID(teamID, UnitEnum::TeamEmblem::Emblem_Primart);
  widget.SetTeamNameFromTeamID(teamID, UnitEnum::Language::Korean, UnitEnum::Length::Full);
  widget.SetTeamColorFromTeamID(teamID);
  widget.SetTeamSubColorFromTeamID(teamID, TeamDisplay::kWash);
  widget.SetIsUserTeam(side.isUserCtrl());
}

}  // namespace HRDerbyScreen
