#include "match/presentation/relay/GameRelayInningChangeUI.h"

#include "match/core/GameManager.h"

COMPONENT(GameRelayInningChangeUI)

void GameRelayInningChangeUI::Apply() {
  titleGroup.Apply(gameMgr().gameInfo.inning(), gameMgr().gameInfo.inningType());
  ShowDueUp(*gameMgr().attackTeam);
}
