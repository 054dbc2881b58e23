#include "match/actors/states/AttackerState.h"

#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerParts.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/running/AttackAIManager.h"

void AttackerState::HideBats() {
  if (m_Player->parts) m_Player->parts->HideBats();
}

void AttackerState::ShowDust(bool shown) {
  Match::Instance::gameMgr->playerMgr.runnerMgr->SetActiveRunEffect(m_Player->playerRole, shown, false);
}

void AttackerState::ShowSlidingDust(bool shown) {
  Match::Instance::gameMgr->playerMgr.runnerMgr->SetActiveRunEffect(m_Player->playerRole, shown, true);
}

void AttackerState::PlaceOnBase(Match::Player& player, int base) {
  if (!player.playerObject) return;
  player.playerObject->SetRotation(kNoRotation);
  player.SetPosition(Match::Utility::GetBasePos(base));
}
