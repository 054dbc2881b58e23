#include "match/presentation/relay/GameRelayScoreBoardUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/score/GameInningInfoUI.h"

COMPONENT(GameRelayScoreBoardUI)

bool GameRelayScoreBoardUI::IsShownIn(StateType state) const {
  return state == StateType::Score || GameSimulScoreBoardUI::IsShownIn(state);
}

// A turn is decided before it is shown, so the board adds its hits, runs and outs only after that.
void GameRelayScoreBoardUI::Apply() {
  using enum StateType;
  StateType state = gameMgr().GetGameState();
  if (state != PitchAndSteal && state != Score && state != TurnEnd) return GameSimulScoreBoardUI::Apply();
  game_InningInfoUI->ApplyBallsStrikes(gameMgr().gameInfo.ballCount, gameMgr().gameInfo.strikeCount);
}

void GameRelayScoreBoardUI::OnExit(StateType state) {
  if (state != StateType::TurnEnd) return;
  GameSimulScoreBoardUI::Apply();
  game_InningInfoUI->ApplyBallsStrikes(0, 0);
}
