/*
 * Loads the steal, run and minimap screens, and is shown only while the user's team bats, between
 * `PitchAndSteal` and `TurnEnd` but not in `Hold`.
 */
#include "match/presentation/controls/running/MatchRunnerUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/controls/running/MatchBaseControlUI.h"

TEMPLATE("GamePlay/RunnerUI", MatchRunnerUI)

void MatchRunnerUI::Init() {
  using enum MatchUI;
  // Comes first, since each load below fills one of these slots.
  MakeSlots(Max);
  stealCtrlUI = LoadUI<MatchBaseControlUI>(StealControl, "StealControlUI");
  LoadUI(RunControl, "RunControlUI");
  LoadUI(Minimap, "MinimapUI");
}

bool MatchRunnerUI::IsShownIn(StateType state) const {
  return IsBetween(state, StateType::PitchAndSteal, StateType::TurnEnd) && state != StateType::Hold &&
         gameMgr().attackTeam->isMyTeam();
}
