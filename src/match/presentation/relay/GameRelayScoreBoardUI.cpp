#include "match/presentation/relay/GameRelayScoreBoardUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/score/GameInningInfoUI.h"

COMPONENT(GameRelayScoreBoardUI)

bool GameRelayScoreBoardUI::IsShownIn(StateType state) const {
  return state == StateType::Score || GameSimulScoreBoardUI::IsShownIn(state);
}

// A turn is decided before it is shown, so its hits, runs and outs wait until it has been.
void GameRelayScoreBoardUI::Apply() {
  using enum StateType;
  StateType state = gameMgr().GetGameState();
  if (state != PitchAndSteal && state != Score && state != TurnEnd) return GameSimulScoreBoardUI::Apply();
  if (state == PitchAndSteal) elapsed = 0;
  ShowCount();
}

void GameRelayScoreBoardUI::OnUpdate(StateType state) {
  if (state != StateType::PitchAndSteal) return;
  elapsed += Time::delta;
  ShowCount();
}

void GameRelayScoreBoardUI::ShowCount() {
  constexpr float kTimeAtBat = 0.9f;
  float told = std::min(elapsed / kTimeAtBat, 1.f);
  game_InningInfoUI->ApplyBallsStrikes(TruncToInt(gameMgr().gameInfo.ballCount * told),
                                       TruncToInt(gameMgr().gameInfo.strikeCount * told));
}

void GameRelayScoreBoardUI::OnExit(StateType state) {
  if (state != StateType::TurnEnd) return;
  GameSimulScoreBoardUI::Apply();
  game_InningInfoUI->ApplyBallsStrikes(0, 0);
}
