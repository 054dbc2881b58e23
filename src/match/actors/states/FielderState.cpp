/*
 * Gives the animation states of the fielders their common access to the play, and the few actions
 * they share: turning, holding the ball, reaching for a runner and returning from behind a wall. A
 * state first asks ai() for its fielder, and reaches the plan through him. The planner and the
 * turning methods use that result unchecked, so they may be called only after ai() has returned a
 * fielder. The glove and wall methods check the player themselves.
 */
#include "match/actors/states/FielderState.h"

#include "engine/draw/Reaching.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/FieldRays.h"
#include "match/running/PlayerAIAttack.h"

namespace {

constexpr float kWallClearance = 0.5f;

}  // namespace

FielderState::FielderState(std::string_view group)
    : PlayerStateMachineBase(std::string("DEFENDER.DEFENCER.").append(group)) {}

// Removes every digit, not just a trailing one: "THROW_SIDESTEP3" becomes
// "THROW_SIDESTEP.THROW_SIDESTEP3".
std::string FielderState::InFamily(std::string_view name) {
  std::string family(name);
  std::erase_if(family, [](char letter) { return letter >= '0' && letter <= '9'; });
  return family.append(".").append(name);
}

Ref<DefenseAI> FielderState::ai() const {
  Ref<DefenseAI> fielder = isInMatch() ? m_Player->aiDefense() : nullptr;
  return fielder && fielder->manager() ? fielder : nullptr;
}

DefenseAIManager& FielderState::planner() const { return *ai()->manager(); }

bool FielderState::isTimedByMotions() const { return !planner().SIMULATION_TIME_BASE(); }

bool FielderState::IsBallDue(const Animator& animator, const StateInfo& state) const {
  // A state that is blending out may belong to a play that is over.
  if (animator.state().fullPathHash != state.fullPathHash || !ai() || !isTimedByMotions()) return false;
  return !planner().play().BallCatchDone && planner().clock().CurTime >= planner().play().CatchTargetTime;
}

void FielderState::TurnTowards(Vec3 point, float seconds) {
  ai()->Rotator->SetRotate(point - m_Player->GetFootStepPos_YZero(), seconds);
}

// The point lies one forward vector behind him: at (3, 0, 4) and facing (0, 0, 1), he looks at (3,
// 0, 3).
void FielderState::TurnAround() { ai()->LookAtPosition(m_Player->GetPosition() - m_Player->playerObject->forward()); }

void FielderState::HoldBall(const Ref<Object>& hand) { Match::Instance::gameMgr->ballMgr.CatchTheBall(hand); }

void FielderState::LayGloveOn(const Ref<PlayerAIAttack>& runner) {
  Ref<Reaching> reaching = m_Player ? m_Player->playerObject->Get<Reaching>() : nullptr;
  if (!reaching) return;
  // Cleared before the check for a runner, so a call without one lets go of the last body part.
  reaching->touched = nullptr;
  if (!runner) return;
  Vec3 glove = m_Player->playerGlove->position();
  float nearest = kNever;
  for (const char* name : {"Spine1", "Head", "L Forearm", "R Forearm", "L Calf", "R Calf"}) {
    Ref<Object> part = runner->m_Player->playerObject->Find(Format("Bip001 {0}", name));
    // Parts that the model lacks are skipped. At equal distance the earlier name in the list wins.
    if (!part || Distance(part->position(), glove) >= nearest) continue;
    nearest = Distance(part->position(), glove);
    reaching->touched = part;
  }
}

void FielderState::PullBackOnField() {
  Vec3 wall;
  if (!m_Player || Match::Utility::IsFloor_NotCheckFromSky(m_Player->GetPosition(), wall)) return;
  // Home is the origin, so he lands half a metre from the wall on its inner side: a wall at (0, 0,
  // 100) puts him at (0, 0, 99.5).
  m_Player->SetPosition(MoveTowards(Flat(wall), Vec3(0), kWallClearance), true);
}
