/*
 * Loads the panels for the user's time in the field and shows them from PitchAndSteal to TurnEnd
 * while the user's team defends.
 */
#include "match/presentation/controls/fielding/MatchDefenderUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/controls/fielding/MatchThrowControlUI.h"

TEMPLATE("GamePlay/DefenderUI", MatchDefenderUI)

void MatchDefenderUI::Init() {
  using enum MatchUI;
  MakeSlots(Max);
  LoadUI(HoldControl, "HoldControlUI");
  // Only this panel is kept in a member; the others are loaded without a reference here.
  throwCtrlUI = LoadUI<MatchThrowControlUI>(ThrowControl, "ThrowControlUI");
  LoadUI(Minimap, "MinimapUI");
  LoadUI(StealThrow, "StealThrowUI");
  LoadUI(HoldMessage, "HoldMessageUI");
}

bool MatchDefenderUI::IsShownIn(StateType state) const {
  return IsBetween(state, StateType::PitchAndSteal, StateType::TurnEnd) && gameMgr().defenseTeam->isMyTeam();
}
