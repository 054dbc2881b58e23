// Going back to a base, waiting halfway, and leaving the field.

#include "match/actors/AIRotator.h"
#include "match/actors/AnimatorNames.h"
#include "match/actors/Player.h"
#include "match/core/Utility.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace AttackerConst_No_TBL;
using namespace Running;
using Match::Utility::GetBasePos;
using enum E_PARAMETER_ATTACKER;

namespace {

// Paces, in seconds for 100 metres.
constexpr float kDiveBackPace = 13, kShufflePace = 25, kWalkPace = 45;
constexpr float kTurnToDugoutTime = 0.5f;
/// On a pick-off throw, a runner with a short lead is put this many metres from his base. The motion alone brings him
/// back from there in a few steps.
constexpr float kStepsBack = 3.4f;

/// How far towards the next base a runner goes while a fly is in the air, as a share of the way. The farther from him
/// the ball will land, the farther he goes.
float HalfWayShare(float distanceToLanding) {
  using enum AIRunnerConstType;
  if (distanceToLanding < Tuning(Halfway_FlyBall_Range_Min)) return Tuning(Halfway_Distance_near);
  return Tuning(distanceToLanding < Tuning(Halfway_FlyBall_Range_Max) ? Halfway_Distance_normal : Halfway_Distance_far);
}

}  // namespace

void PlayerAIAttack::EnterReturnBase() {
  isBack = true;
  SetPlayerRunState(ReturnTo(currentBase));
  SetFlag(bStealReady, false);
  m_Manager->SetAheadBase(role(), currentBase);
  SetTargetBase(currentBase, false);

  if (std::exchange(isHalfWay, false)) {
    SetFlag(bMoveComplete, false);
    Fire(tMove);
    m_Player->goalPos = GetBasePos(currentBase);
    speed = CalcRunnerSpeed(false);
    SetLinearMove(position(), m_Player->goalPos);
    CheckBaseReachMotionDist();
    m_Timer.SetActive(true);
  } else if (isHoldreturn) {
    EnterHoldReturn();
  } else {
    isBaseReach = true;
    SetPlayerRunState(OnBase(currentBase));
    SetActionStatus(AttackStatus::leadreturn);
  }
}

void PlayerAIAttack::EnterHoldReturn() {
  isEnableRun = isForce = false;
  SetFlag(bMoveComplete, false);
  isBaseReach = isEndMotion = leadEndPosition < g_fLeadReturnSlidingDist;
  if (isBaseReach) {
    SetPlayerRunState(OnBase(currentBase));
    // This puts the runner a few steps from his base at once. Nobody sees it, because the camera cuts in this moment.
    Vec3 base = GetBasePos(startBase);
    SetPlayerPosition(base + Normalized(GetBasePos(startBase + 1) - base) * kStepsBack, true);
    return Play("R_REACH.LEAD_RETURN_STAND");
  }
  speed = kDiveBackPace;
  m_Player->goalPos = GetBasePos(startBase);
  SetLinearMove(position(), m_Player->goalPos, true);
  Play("R_REACH.LEAD_RETURN_SLIDING");
  m_Timer.SetActive(true);
}

void PlayerAIAttack::UpdateReturnBase() {
  if (isEndMotion) return;
  if (isMoveOver()) {
    SetFlag(bMoveComplete, true);
    return SetActionStatus(AttackStatus::reach);
  }
  UpdateLinearMove();
  // He only slows down for the base if he is to stay there.
  bool stays = nextBase <= currentBase;
  if (stays && GetDist(position(), m_TargetPos) <= motionFadeDist) CompleteMove();
}

void PlayerAIAttack::EnterHalfWay() {
  isBaseReach = isBack = false;
  isHalfWay = true;
  SetFlag(bMoveComplete, false);
  Fire(tMove);
  if (runState() == OnBase(currentBase)) SetPlayerRunState(RunTo(currentBase + 1));
  m_Manager->SetAheadBase(role(), currentBase + 1);
  SetTargetBase(currentBase + 1, false);

  float share = HalfWayShare(Distance(position(), Game().ballMgr.ballPhysics.GetImpactPosition(0)));
  m_Player->goalPos = Lerp(position(), GetBasePos(targetBase), share);
  speed = CalcRunnerSpeed(false);
  SetLinearMove(position(), m_Player->goalPos);
  m_Timer.SetActive(true);
}

void PlayerAIAttack::EnterMoveStop() {
  if (Info().isFoul) return Play("R_RUN.RUN_STOP_RETURN");
  WatchBall(true);
  Play("R_RUN.RUN_STOP");
}

void PlayerAIAttack::EnterLeadReturn() {
  speed = kShufflePace;
  isOnceUpdate = false;
  SetLinearMove(position(), GetBasePos(startBase), true);
  SetFlag(bMoveComplete, false);
  motionFadeDist = g_lead_crabjumpDist;
  Play("R_REACH.R_lead_return_ac");
  m_Timer.SetActive(true);
}

void PlayerAIAttack::UpdateLeadReturn() {
  if (isMoveOver()) {
    if (std::exchange(isOnceUpdate, true)) return;
    isEndMotion = isMustReturnBase = false;
    isBaseReach = true;
    if (isHoldreturn) CompleteMove();
    SetPlayerRunState(OnBase(targetBase));
    return WatchBall(true);
  }
  if (isEndMotion) return;
  UpdateLinearMove();
  if (GetDist(position(), m_TargetPos) > motionFadeDist) return;
  isEndMotion = true;
  SetFlag(bMoveComplete, true);
  if (isTagUpReady) {
    SetPlayerLookAt(GetBasePos(startBase));
    Play(startBase == 3 ? "R_RUN.TAGUP_RUN_STOP_3B" : "R_RUN.TAGUP_RUN_STOP_1B2B");
  }
}

void PlayerAIAttack::EnterMoveDugout() {
  if (!m_Player || !m_Manager) return;
  if (m_Manager->IsWorkOff()) return;  // He stays on the field for the celebration.
  SetFlag(bStealReady, false);         // He takes no lead while he waits for the play to end.

  Vec3 goal = Match::Utility::GetDugOutPos(m_Player->isHomeTeam);
  // While other runners are still in play, a runner who is out does not cross the diamond.
  int others = m_Manager->runnerCount() + (m_Manager->GetRunner(ePP_BATTER) ? 1 : 0) - 1;
  bool isFarSide = targetBase == (goal.x < 0 ? 1 : 3);
  if (!Info().isThreeOuts() && others > 0 && isFarSide) goal = GetBasePos(targetBase) * Vec3(1, 1, 0);
  speed = kWalkPace;
  SetLinearMove(position(), goal);
  m_Timer.SetActive(true);
}

void PlayerAIAttack::EnterWalkFromHome() {
  SetLinearMoveAny(position(), Match::Utility::GetDugOutPos(m_Player->isHomeTeam), true);
  if (Rotator) Rotator->SetRotate(m_TargetPos - m_vOrigPos, kTurnToDugoutTime);
  reachTime = g_homebaseEnoughReachTime;
  speed = 2 * CalcRunnerSpeed(false);
  m_Timer.SetActive(true);
}

void PlayerAIAttack::WalkTo(Vec3 target, float seconds) {
  moveDst = target;
  moveTime = seconds;
  SetActionStatus(AttackStatus::walkTo1B);
}

void PlayerAIAttack::EnterWalk(float turnTime) {
  SetLinearMoveAny(position(), moveDst, true);
  if (Rotator) Rotator->SetRotate(moveDst - position(), turnTime);
  reachTime = moveTime;
  m_Timer.SetActive(true);
}

void PlayerAIAttack::UpdateWalk() {
  if (!m_Timer.Active()) return;
  if (!isMoveOver()) return UpdateLinearMove();
  if (std::exchange(isEndMotion, true)) return;
  if (actionStatus == AttackStatus::homebaseEnoughReach) {
    m_Player->ClearObject();
  } else if (actionStatus != AttackStatus::runSlowmovePos) {
    Play("R_WAIT.WAIT");
    // The batter may have been called back to first base while he walked.
    if (runState() == E_RUN_STATE::Return1B) SetPlayerRunState(E_RUN_STATE::OnBase1B);
  }
}
