#include "match/presentation/hosts/PlayScreenHost.h"

#include "match/core/GameManager.h"
#include "match/core/Instance.h"

Match::GameManager& PlayScreenHost::gameMgr() { return *Match::Instance::gameMgr; }

void PlayScreenHost::Clear() {
  stateUIs.Clear();
  UIManager::Clear();
}

void PlayScreenHost::OnEnter(StateType state) {
  SetActive(IsShownIn(state));
  if (isActive()) stateUIs.OnEnter(state);
}
