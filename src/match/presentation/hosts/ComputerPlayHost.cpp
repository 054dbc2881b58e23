#include "match/presentation/hosts/ComputerPlayHost.h"

#include "match/core/GameManager.h"
#include "match/presentation/pause/GameOptionUI.h"
#include "match/presentation/pause/MatchGameMenuUI.h"
#include "match/presentation/pause/MatchPausePopupUI.h"
#include "match/presentation/simulation/GameSimulLineupUI.h"
#include "match/presentation/simulation/GameSimulMenuUI.h"

bool ComputerPlayHost::IsShownIn(StateType state) const {
  return state <= StateType::GameExit && state != StateType::PlayerStatusView && gameMgr().isAIGame();
}

void ComputerPlayHost::ConnectMenus() {
  gameMenuUI->onTime = {this, &ComputerPlayHost::OnTime};
  simulMenuUI->onLinup = {this, &ComputerPlayHost::OnLineup};
  pausePopupUI->onClickConfig = {optionUI.get(), &GameOptionUI::OnOpen};
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnGamePause, this, &ComputerPlayHost::OnTime);
}

void ComputerPlayHost::OnLineup() { lineupUI->OnEnter(gameMgr().GetGameState()); }

void ComputerPlayHost::OnTime() {
  // A popup that nobody sees would stop the match for good.
  if (isActive()) pausePopupUI->Open();
}
