#pragma once

#include "match/core/MatchTypes.h"

namespace Match {

class GameModule;
class GameModuleUI;

/// The state of a match and the one that follows; a switch is told to the play module and to its screens.
class GameState {
 public:
  GameState(GameModule& module, GameModuleUI& moduleUI) : module(module), moduleUI(moduleUI) {}

  /// Without `force` the switch waits for the end of the fixed step.
  void SetState(StateType type, bool force);
  void OnNextState();
  void UpdateFrame();
  void UpdateFixedStep();

  StateType curState = StateType::None;
  /// `None` while no switch is pending.
  StateType nextState = StateType::None;

 private:
  GameModule& module;
  GameModuleUI& moduleUI;
};

}  // namespace Match
