// Steals and pick-offs, and the bases that the rules award.

#include "match/actors/AnimatorNames.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace Running;

void AttackAIManager::OnEnterPitchAndSteal() {
  for (auto& runner : LeadRunnersFirst(true)) runner->SetFlag(E_PARAMETER_ATTACKER::bStealReady, true);
}

void AttackAIManager::SetSteal(Role ePosition, bool bSteal, float fDelay) {
  auto runner = GetRunner(ePosition);
  if (!runner) return;
  runner->SetFlag(E_PARAMETER_ATTACKER::bSteal, bSteal);
  if (!bSteal) return;

  bStealScene = true;
  runner->PrepareSteal(fDelay);
  SetAheadBase(ePosition, (runner->play().currentBase + 1) % kHomeBase);
  if (!runner->play().bStealDelay) runner->SetActionStatus(AttackStatus::steal);
}

void AttackAIManager::SetHold() {
  Game().CheckStealToggle();
  // On a full count with two outs the forced runners only leave when the pitcher throws home, not on a pick-off throw.
  bool isFullCount = Info().ballCount == 3 && Info().strikeCount == 2 && Info().outCount == 2;
  if (isFullCount && GetBaseRunnerState() != BaseRunnerState::Base1B3B) {
    for (int base = 1; base < kHomeBase && m_PlayerRunner[base] && m_PlayerRunner[base]->isAI(); ++base) {
      StealOrder(base) = false;
    }
  }
  for (int base = 1; base < kHomeBase; ++base) {
    auto& runner = m_PlayerRunner[base];
    if (runner && !StealOrder(base)) runner->ReturnOnHold();
  }
}

void AttackAIManager::OnBaseOnBalls(bool bHBP) {
  CheckForcePlayer();
  for (auto& runner : LeadRunnersFirst(true)) {
    int base = SlotOf(runner->role()).value_or(0);
    if (runner->play().isForce) {
      runner->Award(base + 1);
    } else if (bHBP && StealOrder(base)) {
      runner->SetTargetBase(base, true);  // After a hit by pitch the ball is dead, so his steal doesn't count.
    }
    if (base > 0 && (bHBP || runner->play().isForce)) StealOrder(base) = false;
  }
  SetSituation(ePP_BATTER, ToInt(bHBP ? E_BATTER_SITUATION::HBP : E_BATTER_SITUATION::BB), 0, true);
  SetStandingArrivals();
}

void AttackAIManager::OnGroundDouble() {
  for (auto& runner : LeadRunnersFirst(true)) runner->Award(runner->play().startBase + 2);
}

void AttackAIManager::OnHomerun() {
  for (auto& runner : LeadRunnersFirst()) {
    runner->Award(kHomeBase);
    runner->m_Player->SetActive(false);
  }
  if (!batter()) return;
  batter()->SetActionStatus(AttackStatus::wait);
  batter()->Award(kHomeBase);
  if (Game().isAIGame()) {
    batter()->m_Player->SetActive(false);
  } else if (IsWorkOff()) {
    Game().playerMgr.OnWalkOff_ATK_HOMERUN();
  } else {
    SetSituation(ePP_BATTER, ToInt(E_BATTER_SITUATION::HR), 0, true);
  }
}
