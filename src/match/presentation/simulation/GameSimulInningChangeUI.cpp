/*
 * Fills the screen between half-innings with the next half's title, the team due to bat and its
 * next batters.
 */
#include "match/presentation/simulation/GameSimulInningChangeUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/simulation/GameSimulCardItem.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"

COMPONENT(GameSimulInningChangeUI)

void GameSimulInningChangeUI::Describe(Fields& f) { FIELDS(titleGroup, unit_TeamInfo, item_NextBatters); }

void GameSimulInningChangeUI::Apply() {
  titleGroup.ApplyNext(*gameMgr().gameInfo.gameScore);
  // The sides have not swapped yet, so the team still defending is the one that bats next.
  ShowDueUp(*gameMgr().defenseTeam);
}

void GameSimulInningChangeUI::ShowDueUp(const Match::Team& team) {
  Match::TeamDisplay::ShowTeam(unit_TeamInfo, team);
  // Slots count from 0 and wrap round: with an order of 9 and slot 7 due up, three cards show
  // slots 7, 8 and 0.
  for (int slot = team.curBattingOrder; const Ref<GameSimulCardItem>& card : item_NextBatters)
    card->Apply(*team.batters[slot++ % Match::kBattingOrderLength], false);
}
