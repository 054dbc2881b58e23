#include "match/simulation/RelayMatchSimulator.h"

#include "match/core/GameKeeper.h"
#include "match/core/GameScore.h"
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
  if (Hub().isGameStop()) return true;
  result = BatterCalc();
  return CloseTurn(result);
}

bool RelayMatchSimulator::CheckChangePlayer() {
  for (auto wanted : {WantedPitcher, WantedBatter, WantedFielder}) {
    auto change = wanted();
    if (!change) continue;
    Match::ChangeList list{{.in = change->in.matchId(), .out = change->out.matchId()}};
    bool isAway = &change->team == Hub().awayTeam.get();
    if (Hub().curModuleType() == Match::PlayModuleType::NetworkAI) {
      Match::Instance::matchProtocol->OnSend_R_VERSUS_INGAME_PLAYER_CHANGE(isAway, list);
    } else if (!Hub().gameKeeper || !Match::GameKeeper::OnSend_INGAME_PLAYER_CHANGE(isAway, list)) {
      // Nobody would answer.
      Hub().ChangePlayer(change->team.teamInfo->fieldType, list);
      Hub().SetGameState(Match::StateType::ChangePlayer);
    }
    return true;
  }
  return false;
}

void RelayMatchSimulator::CalcError() { Live().gameScore->awayRecord.errors = Live().gameScore->homeRecord.errors = 0; }
