/*
 * Lists the batters and the pitcher, then moves a highlight down the rows by a call that requests
 * its own successor. `Apply` has to fill the rows first, because `NextSelect` takes the player for
 * the big card from the row that it highlights.
 */
#include "match/presentation/intro/MatchOffenceLineupUI.h"

#include "cards/widgets/CardUI.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/intro/MatchStartLineupItem.h"
#include "match/presentation/widgets/TeamDisplay.h"

COMPONENT(MatchOffenceLineupUI)

void MatchOffenceLineupUI::Describe(Fields& f) {
  LineupPanel::Describe(f);
  FIELDS(item_lineupPlayers, item_Pitcher, frontCard);
}

// Shows a first card in advance. This loads the atlases that all the cards use, which would otherwise happen in the
// middle of the opening.
void MatchOffenceLineupUI::Init() {
  if (Ref<Match::Player> batter = gameMgr().attackTeam->curBatter()) Match::TeamDisplay::ShowCard(frontCard, *batter);
}

void MatchOffenceLineupUI::Apply() {
  const Match::Team& team = *gameMgr().attackTeam;
  int teamID = team.teamInfo->teamID, row = 0;
  ShowSide(team);
  for (const Ptr<Match::Player>& batter : team.batters) {
    // `row` advances only for a batter who is shown, so skipped entries leave no gap: A, null, B
    // fill rows 0 and 1. Batters beyond the last row are left out.
    if (!batter || batter->batterPos() == PlayerPosition::Max || !HasIndex(item_lineupPlayers, row)) continue;
    item_lineupPlayers[row++]->Apply(teamID, batter.get(), batter->sBatterRec(), true);
  }
  item_Pitcher->Apply(teamID, team.pitcher(), team.pitcher()->sPitcherRec(), false);
  NextSelect();
}

void MatchOffenceLineupUI::NextSelect() {
  // Drops a call that is still pending, so that another `Apply` does not start a second chain
  // beside the first.
  CancelInvoke("NextSelect");
  // Returning here ends the chain. With nine rows, the call that finds index 9 stops, and row 8
  // stays highlighted.
  if (!isActive() || !HasIndex(item_lineupPlayers, selectedIDx)) return;
  if (selectedIDx > 0) item_lineupPlayers[selectedIDx - 1]->SetSelected(false);
  MatchStartLineupItem& row = *item_lineupPlayers[selectedIDx++];
  row.SetSelected(true);
  if (row.player) Match::TeamDisplay::ShowCard(frontCard, *row.player);
  Invoke("NextSelect", 1, {this, &MatchOffenceLineupUI::NextSelect});
}
