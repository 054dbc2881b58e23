/*
 * Holds what the screens of a computer-played match share: when they are shown, and how the menus
 * reach the pause, option and lineup screens. A derived host must load all five members before it
 * calls `ConnectMenus`, which dereferences them.
 */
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
  OfferPause(*gameMenuUI, *pausePopupUI, *optionUI);
  // `OnLineup` is virtual, so a press reaches a derived host's override.
  simulMenuUI->onLinup = {this, &ComputerPlayHost::OnLineup};
}

void ComputerPlayHost::OnLineup() { lineupUI->OnEnter(gameMgr().GetGameState()); }
