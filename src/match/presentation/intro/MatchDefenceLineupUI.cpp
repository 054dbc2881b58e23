/*
 * Puts the fielders on the cards of their positions, after the base class has filled in the team's
 * part.
 */
#include "match/presentation/intro/MatchDefenceLineupUI.h"

#include "cards/widgets/CardUI.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"

COMPONENT(MatchDefenceLineupUI)

void MatchDefenceLineupUI::Describe(Fields& f) {
  LineupPanel::Describe(f);
  FIELD(smallCards);
}

void MatchDefenceLineupUI::Apply() {
  const Match::Team& team = *gameMgr().defenseTeam;
  ShowSide(team);
  for (int position = 0; position < Count(smallCards); ++position) {
    Ref<Match::Player> fielder = team.GetDefender(PlayerPosition(position));
    // The index is the position itself, so a position without a player hides its card and the
    // others stay where they are.
    smallCards[position]->SetActive(static_cast<bool>(fielder));
    if (fielder) Match::TeamDisplay::ShowCard(smallCards[position], *fielder);
  }
}
