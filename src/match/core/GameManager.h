#pragma once

#include "match/core/GameInterface.h"
#include "match/core/MatchTypes.h"

namespace Match {

/// The hub of one running match.
class GameManager {
 public:
  PlayModuleType curModuleType() const { return moduleType; }
  StateType GetGameState() const { return state; }

  GameInterface gameInterface;
  PlayModuleType moduleType = PlayModuleType::Max;
  StateType state = StateType::None;
};

}  // namespace Match
