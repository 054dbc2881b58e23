/*
 * Holds what the animation states of the batter and of the runners share. A state calls these
 * helpers as it begins or ends: they hand the bats in his hands to `DroppedBat`, switch the dust
 * of running or sliding for his role, or put a player on a base.
 */
#include "match/actors/states/AttackerState.h"

#include "match/actors/DroppedBat.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerParts.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/running/AttackAIManager.h"

void AttackerState::HideBats() {
  // `Leave` gets the bat's parts and the hand's bone, and comes before the bats are hidden.
  if (!m_Player->parts) return;
  for (auto [part, hand] :
       {std::pair(PlayerEquipParts::batL, "Bip001 L Hand"), {PlayerEquipParts::batR, "Bip001 R Hand"}}) {
    if (const EquipPartsData* bat = m_Player->parts->GetEquipPartsData(PartsType::Atk, part))
      DroppedBat::Leave(bat->goParts, m_Player->playerObject->Find(hand));
  }
  m_Player->parts->HideBats();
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
