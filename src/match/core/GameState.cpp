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

  // While the module enters this state, it may already change to another. The screens have then been told of that one,
  // and must not hear of this one any more.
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
