#include "match/presentation/relay/GameRelayScoreBoardUI.h"

#include "match/presentation/score/GameInningInfoUI.h"

COMPONENT(GameRelayScoreBoardUI)

bool GameRelayScoreBoardUI::IsShownIn(StateType state) const {
  return state == StateType::Score || GameSimulScoreBoardUI::IsShownIn(state);
}

void GameRelayScoreBoardUI::OnExit(StateType state) {
  if (state == StateType::TurnEnd) game_InningInfoUI->ApplyBallsStrikes(0, 0);
}
