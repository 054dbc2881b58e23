#include "match/running/PlayerAIAttack.h"

#include "engine/scene/Object.h"
#include "match/actors/AIHeadLookAt.h"
#include "match/actors/AIRotator.h"
#include "match/actors/AnimatorNames.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/Running.h"

using namespace Running;
using Match::Utility::GetBasePos;
using enum E_PARAMETER_ATTACKER;

PlayerAIAttack::PlayerAIAttack() = default;
PlayerAIAttack::~PlayerAIAttack() = default;

void PlayerAIAttack::Init(Match::Player& player) {
  PlayerAI::Init(player);
  if (!player.playerObject) return;
  Object& model = *player.playerObject;
  HeadLookComponent = model.GetOrAdd<AIHeadLookAt>();
  if (!Rotator) Rotator = std::make_unique<AIRotator>();
  Rotator->SetTarget(model);
  SetActionStatus(AttackStatus::wait);
}

void PlayerAIAttack::SetAttackerManager(AttackAIManager& manager) { m_Manager = manager; }

void PlayerAIAttack::UpdateFixedStep() {
  if (!m_Player || !m_Player->playerObject || !m_Player->animator) return;
  if (m_Timer.Active()) m_Timer.AddDeltaTime();
  if (HeadLookComponent && HeadLookComponent->enabled()) HeadLookComponent->TargetPos = Game().ballMgr.GetBallPos();
  if (Rotator) Rotator->UpdateFixedStep();
  UpdateStealDelay();
  UpdateStatus();
}

void PlayerAIAttack::UpdateStealDelay() {
  if (!isSteal || !bStealDelay) return;
  fStealTick += Time::delta;
  if (fStealTick <= fStealDelayTime) return;
  fStealDelayTime = fStealTick = 0;
  bStealDelay = false;
  SetActionStatus(AttackStatus::steal);
}

void PlayerAIAttack::SetActionStatus(AttackStatus status, bool bExcept) {
  if (status == actionStatus && !bExcept) return;
  m_Timer.SetActive(false);
  isCheckRun = true;
  isEndMotion = false;
  actionStatus = status;
  reachTime = 0;
  speed = 1;
  EnterStatus();
}

void PlayerAIAttack::EnterStatus() {
  using namespace AttackerConst_No_TBL;
  switch (actionStatus) {
    case AttackStatus::wait:
      return EnterWait();
    case AttackStatus::run:
      return EnterRun();
    case AttackStatus::reach:
      return EnterReach();
    case AttackStatus::turn:
      return SetTurn();
    case AttackStatus::steal:
      return EnterSteal();
    case AttackStatus::returnbase:
      return EnterReturnBase();
    case AttackStatus::moveDugout:
      return EnterMoveDugout();
    case AttackStatus::halfway:
      return EnterHalfWay();
    case AttackStatus::moveStop:
      return EnterMoveStop();
    case AttackStatus::leadreturn:
      return EnterLeadReturn();
    case AttackStatus::homebaseEnoughReach:
      return EnterWalkFromHome();
    case AttackStatus::walkTo1B:
      return EnterWalk(g_walkTo1BRotTime);
    case AttackStatus::runSlowmovePos:
      SetPlayerLookAt(moveDst);
      return EnterWalk(g_runSlowmovePosRotTime);
    case AttackStatus::runStop:
      return Play("R_REACH.STAND_REACH_HB");
    default:
      return;
  }
}

void PlayerAIAttack::UpdateStatus() {
  switch (actionStatus) {
    case AttackStatus::run:
      return UpdateRun();
    case AttackStatus::returnbase:
      return UpdateReturnBase();
    case AttackStatus::leadreturn:
      return UpdateLeadReturn();
    case AttackStatus::halfway:
      return isMoveOver() ? SetActionStatus(AttackStatus::moveStop) : UpdateLinearMove();
    case AttackStatus::moveDugout:
    case AttackStatus::homebaseEnoughReach:
    case AttackStatus::walkTo1B:
    case AttackStatus::runSlowmovePos:
      return UpdateWalk();
    default:
      return;
  }
}

void PlayerAIAttack::EnterWait() {
  static_cast<RunningPlay&>(*this) = {};
  SetDefaultPositionBase();
  targetBase = nextBase = startBase;
  overrunCnt = 0;
  motionFadeDist = fStealDelayTime = fStealTick = 0;
  isIgnoreOverrunMove = isOnceUpdate = checkreachDist = false;
  ClearOverrunPath();
  WatchBall(false);

  if (m_Manager) {
    m_Manager->CheckForcePlayer();
    if (isForce) mustBase = startBase + 1;
  }
  if (m_Player->isRunner()) {
    isBaseReach = true;  // This includes a player who was put on base, such as a pinch runner.
    SetPlayerRunState(OnBase(startBase));
    SetPlayerLookAt(GetBasePos((startBase + 2) % kHomeBase));  // He looks across the diamond.
  }
  SetNumber(nReachType, ToInt(ReachType::none));
  SetFlag(bMoveComplete, false);
  if (!m_Player->isBatter()) Play("R_WAIT.WAIT");
}

void PlayerAIAttack::SetTargetBase(int nTargetBase, bool bFix) {
  if (nTargetBase < startBase) isEnableRun = false;
  targetBase = std::min(std::max(nTargetBase, startBase), kHomeBase);
  if (targetBase > startBase + 1) {
    if (isEnableOverRun) {
      motionFadeDist = 0;
      overrunCnt = isBack ? 0 : targetBase - currentBase - 1;
      if (!isOverrunMove && DistanceTo(currentBase + 1) <= 0) isIgnoreOverrunMove = true;
    }
    // However far he means to run, he stays forced until he has touched the next base.
    if (!isJudgeResultWait && currentBase > startBase) isForce = false;
  }
  if (bFix) return;
  if (isBack) {
    nextBase = currentBase;
  } else {
    nextBase = targetBase;
    targetBase = std::min(currentBase + 1, kHomeBase);
  }
}

void PlayerAIAttack::GoOneBaseFarther() {
  SetTargetBase(targetBase + 1, false);
  SetReachMotion(ReachType::none);
  motionFadeDist = AttackerConst_No_TBL::g_AIOverrunCheckFadeTime;
}

void PlayerAIAttack::Award(int base) {
  isBaseReach = true;
  isEnableRun = false;
  isScore |= base >= kHomeBase;
  SetTargetBase(base, true);
  SetPlayerRunState(OnBase(targetBase));
}

void PlayerAIAttack::EndBaseRun(int nBase, bool bPrevRunner) {
  if (bPrevRunner) {
    if (targetBase < nBase) return;
    SetTargetBase(nBase, false);
  } else {
    if (!bStealDelay) SetTargetBase(nBase, true);
    isLimitRun = true;
  }
  isEnableRun = isEnableOverRun = false;
}

void PlayerAIAttack::SetLeadPosition(float position) {
  leadEndPosition = std::min(std::max(position, Tuning(AIRunnerConstType::LEAD_DEFAULT_DISTANCE)),
                             Tuning(AIRunnerConstType::LEAD_MAXIMUM_DISTANCE));
  Vec3 base = GetBasePos(startBase);
  SetPlayerPosition(base + Normalized(GetBasePos(startBase + 1) - base) * leadEndPosition, true);
}

void PlayerAIAttack::PrepareSteal(float delay) {
  fStealDelayTime = delay;
  bStealDelay = delay != 0;
  isSteal = true;
  isBaseReach = isForce = false;
  mustBase = -1;
}

bool PlayerAIAttack::CallOffSteal() {
  isSteal = false;
  if (!std::exchange(bStealDelay, false)) return false;
  SetFlag(bSteal, false);
  return isBaseReach = true;
}

void PlayerAIAttack::ReturnOnHold() {
  isHoldreturn = true;
  SetActionStatus(AttackStatus::returnbase);
}

void PlayerAIAttack::SetMustReturn(bool mustReturn, bool isReadyToTagUp) {
  isMustReturnBase = mustReturn;
  isTagUpReady = isReadyToTagUp;
}

void PlayerAIAttack::SetCatchRunHold(bool hold) {
  isCatchRunHold = hold;
  isEnableRun = !hold;
  WatchBall(hold);
}

void PlayerAIAttack::WatchBall(bool watch) {
  if (HeadLookComponent) HeadLookComponent->SetEnabled(watch);
}

void PlayerAIAttack::SetTurnEndTime_ForDefenseAI(float fTime) {
  turnEndTimeForDefenseAI = Game().defenseAIMgr.clock().CurTime + fTime;
}

void PlayerAIAttack::SetPlayerPosition(Vec3 pos, bool force) { m_Player->SetPosition(pos, force, false); }
void PlayerAIAttack::SetDefaultPosition() { SetPlayerPosition(GetBasePos(currentBase), true); }

void PlayerAIAttack::SetDefaultPositionBase() {
  if (auto slot = SlotOf(role())) startBase = currentBase = safeBase = *slot;
}

void PlayerAIAttack::SetPlayerRunState(E_RUN_STATE state) {
  if (m_Player) m_Player->runState = state;
}

void PlayerAIAttack::SetPlayerLookAt(Vec3 pos) {
  if (m_Player) m_Player->LookAt(pos);
}

void PlayerAIAttack::SetLinearMove(Vec3 start, Vec3 target, bool bIgnoreLookat) {
  reachTime = Distance(start, target) * speed / 100;
  SetLinearMoveAny(start, target, bIgnoreLookat);
}

void PlayerAIAttack::SetLinearMoveAny(Vec3 start, Vec3 target, bool bIgnoreLookat) {
  m_vOrigPos = start;
  m_TargetPos = target;
  if (!bIgnoreLookat) SetPlayerLookAt(target);
}

void PlayerAIAttack::UpdateLinearMove() {
  SetPlayerPosition(isMoveOver() ? m_TargetPos : Lerp(m_vOrigPos, m_TargetPos, m_Timer.Time / reachTime), true);
}

bool PlayerAIAttack::isMoveOver() const { return m_Timer.Time >= reachTime; }

void PlayerAIAttack::CompleteMove() {
  SetFlag(bMoveComplete, true);
  m_Manager->SetActiveRunEffect(role(), /*bActive*/ false, /*bSliding*/ false);
}

float PlayerAIAttack::GetDist(Vec3 src, Vec3 dst) { return Distance(Flat(src), Flat(dst)); }
float PlayerAIAttack::DistanceTo(int base) const { return GetDist(position(), GetBasePos(base)); }

E_PLAYER_POSITION PlayerAIAttack::role() const { return m_Player->playerRole; }
E_RUN_STATE PlayerAIAttack::runState() const { return m_Player->runState; }
Vec3 PlayerAIAttack::position() const { return m_Player->GetPosition(); }
float PlayerAIAttack::speedStat() const { return m_Player->playerStatus->GetStatus(Match::PlayerStatusType::C_Speed); }
float PlayerAIAttack::RemainTime() const { return reachTime - m_Timer.Time; }
bool PlayerAIAttack::isControl() const { return Game().attackTeam->isControl(); }
bool PlayerAIAttack::isAI() const { return Game().attackTeam->isAI() || Game().attackTeam->autoBaseRun(); }

bool PlayerAIAttack::GetFlag(E_PARAMETER_ATTACKER name) const {
  return m_Player->parameter && m_Player->parameter->GetParameterBOOL(name);
}

void PlayerAIAttack::SetFlag(E_PARAMETER_ATTACKER name, bool value) {
  if (m_Player->parameter) m_Player->parameter->SetParameterBOOL(name, value);
}

void PlayerAIAttack::SetNumber(E_PARAMETER_ATTACKER name, int value) {
  if (m_Player->parameter) m_Player->parameter->SetParameterINT(name, value);
}

void PlayerAIAttack::Fire(E_PARAMETER_ATTACKER trigger, bool resetOthers) {
  if (m_Player->parameter)
    m_Player->parameter->SetParameterTRIGGER(trigger, resetOthers ? TriggerGroup::Runner : TriggerGroup::None);
}

ReachType PlayerAIAttack::reachType() const {
  return m_Player->parameter ? static_cast<ReachType>(m_Player->parameter->GetParameterINT(nReachType))
                             : ReachType::none;
}

void PlayerAIAttack::Play(std::string_view state) {
  if (m_Player->animator) m_Player->PlayAnimationState(Format("ATTACKER.RUNNER.{0}", state));
}
