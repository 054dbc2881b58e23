#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/camera/GameCamera.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;

void DefenseAI::SetAction(DEFENSE_ACTION action, Vec3 vTargetPos, float fDestTime, DEFENSE_ACTION beforeAction) {
  if (!m_Player || !m_Player->playerObject) return;
  if (CurAction == eDR_RUN_CATCH_THROW_BALL &&
      !IsAnyOf(action, eDR_BASE_RUN_AND_STEP, eDR_BASE_RUN_AND_TAG, eDR_NONE)) {
    return;
  }
  BeforeAction = beforeAction;
  if (CheckCatchFailType(beforeAction) && beforeAction != eDR_JUMP_CATCH_MISS) Game().gameCamera.SetAfterError(true);
  bool isStillDown = !IsInFielder() && CurAction == eDR_DIVING_MISS && beforeAction != eDR_DIVING_MISS;
  if (isStillDown && action == eDR_OUTFIELDER_JUST_FOLLOW) return;

  OnExitAction();
  ResetValue();
  PushNextAction(eDR_NONE, Vec3{0}, kNoEnd);
  CurAction = action;
  OrigPosition = FootPosition();
  TargetPosition = Flat(vTargetPos);
  StartTime = now();
  ReachTime = fDestTime;
  m_ThrowCheckTick = 0;

  if (action == eDR_NONE) {
    AssignBase(Base::None);
    PushThrowAction(eDR_NONE, Vec3{0}, Base::None, 0);
  } else if (IsAnyOf(action, eDR_BASE_FAST_COVER, eDR_BASE_FAST_COVER_WITHOUT_DELAY, eDR_BASE_COVER_SLOW_DOWN,
                     eDR_BASE_SLOW_WALK_COVER)) {
    // Set here and not when the action begins, because `DefenseAIManager` plans with these values before the fielders
    // may act.
    AimAtBase();
    MyBase = ActionBase;
    ReachTime = CoverArrivalTime();
  }
  if (Play || action == eDR_NONE) OnEnterAction();
}

void DefenseAI::PushNextAction(DEFENSE_ACTION action, Vec3 vTargetPos, float fDestTime) {
  next = {action, vTargetPos, fDestTime};
}

void DefenseAI::QueueWait(float delay) { PushNextAction(eDR_CATCH_BALL_DELAY_WAIT, TargetPosition, ReachTime + delay); }

bool DefenseAI::TryNextAction() {
  if (next.NextAction == eDR_NONE) return false;
  SetAction(next.NextAction, next.NextTargetPos, next.NextTime, CurAction);
  return true;
}

void DefenseAI::NextActionOrWatch() {
  if (!TryNextAction()) SetAction(eDR_JUST_LOOK_THE_BALL);
}

void DefenseAI::PushThrowAction(DEFENSE_ACTION action, Vec3 vTargetPos, Base throwTargetBase, float fDestTime) {
  throwStep = {action, vTargetPos, throwTargetBase, fDestTime};
}

bool DefenseAI::TryThrowAction() {
  if (throwStep.ThrowAction == eDR_NONE || !m_Player->playerObject) return false;
  ActionBase = throwStep.ThrowTargetBase;
  SetAction(throwStep.ThrowAction, throwStep.ThrowTargetPos, throwStep.ThrowTime, CurAction);
  throwStep = {.ThrowTargetBase = throwStep.ThrowTargetBase};
  return true;
}

void DefenseAI::OnExitAction() {
  if (CurAction == eDR_OUTFIELDER_JUST_FOLLOW) ResetMove();
}

void DefenseAI::OnUpdateAction() {
  UpdateHeadLookAt();
  UpdateCatch();
  UpdateRunAndStop();
  UpdateThrow();
  UpdateBaseStep();
  UpdateBaseCover();
  UpdateLeaving();
  UpdateWaiting();
}

void DefenseAI::UpdateWaiting() {
  const bool isOver = now() > ReachTime;
  switch (CurAction) {
    case eDR_PITCHER_CATCHER_DELAY:
      if (isOver) TryNextAction();
      break;
    case eDR_JUST_LOOK_THE_BALL:
      UpdateStandTurn();
      break;
    case eDR_GIVEUP:
      if (isOver && FirstTime(Flag::Stop)) {
        ResetMove();
        StopRun(StopMotion::Plain);
      }
      break;
    case eDR_SLOW_DOWN:
      if (GroundDistance(FootPosition(), TargetPosition) < 3 && FirstTime(Flag::Stop)) {
        m_Player->parameter->ResetParameterTRIGGER(Trigger::StartStep);
        Fire(Trigger::Wait);
      }
      break;
    case eDR_CATCH_BALL_DELAY_WAIT:
    case eDR_CATCH_BALL_DELAY_STEP:
      if (isOver) Update_CheckMoveRunner();
      break;
    default:
      break;
  }
}
