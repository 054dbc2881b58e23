#include "match/actors/states/FielderState.h"

#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/FieldRays.h"

namespace {

constexpr float kWallClearance = 0.5f;

}  // namespace

FielderState::FielderState(std::string_view group)
    : PlayerStateMachineBase(std::string("DEFENDER.DEFENCER.").append(group)) {}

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

void FielderState::TurnAround() { ai()->LookAtPosition(m_Player->GetPosition() - m_Player->playerObject->forward()); }

void FielderState::HoldBall(const Ref<Object>& hand) { Match::Instance::gameMgr->ballMgr.CatchTheBall(hand); }

void FielderState::PullBackOnField() {
  Vec3 wall;
  if (!m_Player || Match::Utility::IsFloor_NotCheckFromSky(m_Player->GetPosition(), wall)) return;
  m_Player->SetPosition(MoveTowards(Flat(wall), Vec3(0), kWallClearance), true);
}
