#include "match/live/screens/GameVersusTimerUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/widgets/ControlTimerUI.h"

COMPONENT(GameVersusTimerUI)

void GameVersusTimerUI::Describe(Fields& f) { FIELDS(item_TimerUI_B, item_TimerUI_P); }

bool GameVersusTimerUI::IsShownIn(StateType state) const {
  return Match::IsBetween(state, StateType::PlayerStatusView, StateType::PitchAndSteal) && gameMgr().isNetworkGame() &&
         gameMgr().isManualGame();
}

void GameVersusTimerUI::Refresh() {
  const Match::GameManager& match = gameMgr();
  const Match::GameInfo& info = match.gameInfo;
  float left = match.GetGameState() == StateType::PlayerStatusView ? info.timeLeft.playerStatusTime
                                                                   : info.timeLeft.pitchAndStealTime;
  (match.attackTeam->isMyTeam() ? item_TimerUI_B : item_TimerUI_P)->Apply(std::max(left, 0.f));
  item_TimerUI_B->SetActive(match.attackTeam->isMyTeam());
  item_TimerUI_P->SetActive(match.defenseTeam->isMyTeam());
  if (info.pitch.isPitchStart) SetActive(false);
}
