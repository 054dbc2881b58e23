#include "match/simulation/RelayMatchSimulator.h"

#include "match/core/GameKeeper.h"
#include "match/core/Team.h"
#include "match/live/MatchProtocol.h"
#include "match/running/Running.h"

using namespace Running;

void RelayMatchSimulator::ResetTurnCount() {
  turnCount = 0;
  bSteal = false;
  simResult = SimulationResult::_NONE;
}

bool RelayMatchSimulator::GameUpdate(SimulationTurnResult& result) {
  result = SimulationTurnResult::_NONE;
  if (Game().isGameStop()) return true;
  result = BatterCalc();
  return CloseTurn(result);
}

bool RelayMatchSimulator::CheckChangePlayer() {
  for (auto wanted : {WantedPitcher, WantedBatter, WantedFielder}) {
    auto change = wanted();
    if (!change) continue;
    Match::ChangeList list{{.in = change->in.matchId(), .out = change->out.matchId()}};
    bool isAway = &change->team == Game().awayTeam.get();
    if (Game().curModuleType() == Match::PlayModuleType::NetworkAI) {
      Match::Instance::matchProtocol->OnSend_R_VERSUS_INGAME_PLAYER_CHANGE(isAway, list);
    } else if (!Game().gameKeeper || !Match::GameKeeper::OnSend_INGAME_PLAYER_CHANGE(isAway, list)) {
      // Without a server that answers, the change is made at once.
      Game().ChangePlayer(change->team.teamInfo->fieldType, list);
      Game().SetGameState(Match::StateType::ChangePlayer);
    }
    return true;
  }
  return false;
}
