/*
 * Shows or hides a panel whenever a state begins, and fills it in only if it is active afterwards.
 */
#include "match/presentation/hosts/PlayScreen.h"

#include "match/core/GameManager.h"
#include "match/core/Instance.h"

Match::GameManager& PlayScreen::gameMgr() { return *Match::Instance::gameMgr; }
bool PlayScreen::isThirdOutCalled() { return gameMgr().gameInfo.isThreeOuts() && !gameMgr().isCallDue(); }

void PlayScreen::OnEnter(StateType state) {
  SetActive(IsShownIn(state));
  if (isActive()) Apply();
}
