#include "match/core/GameState.h"

#include "match/modules/GameModule.h"

namespace Match {

void GameState::SetState(StateType type, bool force) {
  nextState = type;
  if (force) OnNextState();
}

void GameState::OnNextState() {
  if (nextState == StateType::None) return;
  if (nextState != curState) {
    module.Exit(curState);
    moduleUI.Exit(curState);
    if (curState == StateType::TurnEnd) {
      module.OnChange();
      if (module.curModule) moduleUI.Change(module.curModule->GetModuleType(), true);
    }
    curState = nextState;
  }
  nextState = StateType::None;

  // Entering this state may already have led to another. The screens have then entered the other one, and must not
  // return to this one.
  StateType entered = curState;
  module.Enter(entered);
  if (curState == entered) moduleUI.Enter(entered);
}

void GameState::UpdateFrame() { moduleUI.Update(curState); }

void GameState::UpdateFixedStep() {
  module.Update(curState);
  OnNextState();
}

}  // namespace Match
