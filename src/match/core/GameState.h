#pragma once

#include "league/MatchTypes.h"

namespace Match {

class GameModule;
class GameModuleUI;

/// The state of a match and the one that follows. The play module does the work of each state. This class tells it and
/// the screens of every change.
class GameState {
 public:
  GameState(GameModule& module, GameModuleUI& moduleUI) : module(module), moduleUI(moduleUI) {}

  /// Without `force` the new state begins at the end of the fixed step.
  void SetState(StateType type, bool force);
  void OnNextState();
  void UpdateFrame();
  void UpdateFixedStep();

  StateType curState = StateType::None;
  /// The state that follows, or `None` if no change is pending.
  StateType nextState = StateType::None;

 private:
  GameModule& module;
  GameModuleUI& moduleUI;
};

}  // namespace Match
