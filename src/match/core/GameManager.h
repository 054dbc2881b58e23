#pragma once

#include "match/core/GameInfo.h"
#include "match/core/GameInterface.h"
#include "match/core/MatchTypes.h"

namespace Match {

class Team;

/// The hub of one running match.
class GameManager {
 public:
  PlayModuleType curModuleType() const { return moduleType; }
  StateType GetGameState() const { return state; }
  bool isAllStar() const { return gameInfo.isAllStar; }

  GameInfo gameInfo;
  Ptr<Team> attackTeam, defenseTeam;
  GameInterface gameInterface;
  PlayModuleType moduleType = PlayModuleType::Max;
  StateType state = StateType::None;
};

}  // namespace Match
