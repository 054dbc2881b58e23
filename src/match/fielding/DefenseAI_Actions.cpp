#include "match/actors/AIHeadLookAt.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"
#include "match/physics/GameCamera.h"

using namespace Fielding;
using Match::PlayerStatusType;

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
    // The planner reads these before the play has started.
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

void DefenseAI::OnEnterAction() {
  SetupHeadLookAt();
  switch (CurAction) {
    case eDR_NONE:
      ResetValue();
      BodyRotation_Home();
      forced = {};
      ReserveDirectionAction = eDR_NONE;
      return ResetMove();
    case eDR_PITCHER_LOOK_THE_BALL:
    case eDR_PITCHER_CATCHER_DELAY:
    case eDR_THROW_BALL_DELAY_STEP:
    case eDR_CATCHER_LOOK_THROW_TARGET:
      return;

    // Watching and stopping.
    case eDR_JUST_LOOK_THE_BALL:
      ResetMove();
      [[fallthrough]];
    case eDR_BASE_ROAMING:
      AddValue(Flag::Ready);
      ReachTime = StartTime;
      return SetupStandTurn(true);
    case eDR_GIVEUP:
      ResetMove();
      TargetPosition = SetVectorDist(OrigPosition, TargetPosition, (ReachTime - StartTime) * DefenseRunSpeed());
      return;
    case eDR_GIVEUP_BASE:
      AddValue(Flag::Ready);
      ReachTime = StartTime + 1.5f;
      StopRun(StopMotion::LastStep);
      return TurnToward(m_Manager->BallCatchTargetPosition() - FootPosition(), 1);
    case eDR_SLOW_DOWN:
      return StartStep(StepMotion::Front);
    case eDR_SLOW_DOWN_STOP:
      return StopRun(StopMotion::Plain);

    // The batted ball.
    case eDR_START_TOWARD_BALL:
      AimAtReachablePoint();
      StartRun();
      return MoveAccelerated();
    case eDR_CATCH_FLY_BALL:
    case eDR_MUF_FLY_BALL:
      SetUpFlyCatch();
      SetFlag(Param::CatchFail, CurAction == eDR_MUF_FLY_BALL);
      return MoveAccelerated();
    case eDR_DIVING_CATCH_FLY_BALL:
    case eDR_DIVING_CATCH_GROUND_BALL:
      return EnterDivingCatch();
    case eDR_CATCH_LINEDRIVE_FLY_BALL:
    case eDR_CATCH_LINEDRIVE_GROUND_BALL:
    case eDR_CATCH_LINEDRIVE_MISS:
      return EnterLineDriveCatch();
    case eDR_JUMP_CATCH:
      SetUpJumpCatch();
      return MoveAccelerated();
    case eDR_RUNNING_CATCH_GROUND_BALL:
      return EnterRunningGroundCatch();
    case eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL:
      SetUpGroundCatch();
      return MoveAccelerated();
    case eDR_FUMBLE_TUNNEL:
      SetUpGroundCatch();
      SetFlag(Param::CatchFail, true);
      return MoveStraight();
    case eDR_DIVING_MISS:
      return EnterDivingMiss();
    case eDR_JUMP_CATCH_MISS:
      return EnterJumpMiss();
    case eDR_RUNNING_CATCH_GROUND_BALL_MISS:
      return EnterRunningMiss();
    case eDR_CATCH_BALL_DELAY_WAIT:
      m_ThrowCheckTick = now();
      return;
    case eDR_CATCH_BALL_DELAY_STEP:
      m_ThrowCheckTick = now();
      if (!Match::Utility::IsFloor_NotCheckFromSky(ExtendVector(OrigPosition, TargetPosition, 0.5f))) {
        PullTargetBack(0.5f);
      }
      return MoveStraight();

    // The outfield.
    case eDR_OUTFIELDER_HOMERUN_FOLLOW:
      return EnterHomerunFollow();
    case eDR_OUTFIELDER_JUST_FOLLOW:
      return EnterJustFollow();
    case eDR_OUTFIELDER_FENSEPLAY_FOLLOW:
      return EnterFencePlayFollow();
    case eDR_FENCE_PLAY_TRACKING:
      return EnterFenceTracking();
    case eDR_FENCE_PLAY_CATCH:
      ResetTriggers();
      TurnToward(TargetPosition - FootPosition(), 0.2f);
      SetUpRunningGroundCatch(ReachTime);
      return MoveStraight();
    case eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL:
      return EnterFenceRebound();
    case eDR_FENCE_JUMP_CATCH:
    case eDR_FENCE_JUMP_CATCH_FAIL:
    case eDR_FENCE_JUMP_CATCH_GIVEUP:
      return EnterFenceJump();
    case eDR_PITCHER_BACKUP:
      return EnterPitcherBackup();
    case eDR_RELAY:
      return EnterRelay();
    case eDR_HOME_CUT_MAN:
      return EnterHomeCutMan();
    case eDR_CATCH_BACKUP:
      return EnterCatchBackup();

    // The bases.
    case eDR_BASE_FAST_COVER:
    case eDR_BASE_FAST_COVER_WITHOUT_DELAY:
    case eDR_BASE_COVER_SLOW_DOWN:
    case eDR_BASE_SLOW_WALK_COVER:
      return EnterBaseCover();
    case eDR_BASE_REACHING:
      return EnterBaseReaching();
    case eDR_BASE_REACH_END:
      return EnterBaseReachEnd();
    case eDR_ON_BASE:
      if (BeforeAction == eDR_BASE_REACH_END) SetupStandTurn(true);
      AddValue(Flag::Ready);
      ReachTime = StartTime;
      MyBase = ActionBase;
      return;
    case eDR_BASE_CLEAR:
      return EnterBaseClear();
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
      return EnterMoveNearBase();
    case eDR_TAG:
      return EnterTag();
    case eDR_BASE_RUN_AND_STEP:
      return EnterRunAndStep();
    case eDR_BASE_STEP:
      return EnterBaseStep();
    case eDR_BASE_RUN_AND_TAG:
      return EnterRunAndTag();

    // Throws.
    case eDR_THROW_BALL:
      return EnterThrow();
    case eDR_CATCH_THROW_BALL:
      return EnterCatchThrow();
    case eDR_MOVE_CATCH_THROW_ERROR_BALL:
      return EnterWideThrowCatch();
    case eDR_JUMP_CATCH_THROW_ERROR_BALL:
      return EnterHighThrowCatch();
    case eDR_RUN_CATCH_THROW_BALL:
      return EnterRunCatchThrow();

    // After the play.
    case eDR_END_RETURN:
      return SetUpEndReturn();
    case eDR_GO_DUGOUT:
      return EnterGoDugout();
    case eDR_1B_SITUATION_END_THROW:
      return Fire(Trigger::SituationEnd);
    case eDR_1B_CATCH_GO_DUGOUT:
      ReserveDirectionAction = eDR_NONE;
      ReachTime = StartTime + Const::Base_Catch_Inning_End_Delay;
      if (baseCatchType == E_DEF_BASE_CATCH_TYPE_NEW::BASECATCH_7) {
        ReserveDirectionTime = StartTime + Const::Go_Dugout_Start_Max_Time;
      }
      return;
  }
}

void DefenseAI::OnUpdateAction() {
  UpdateHeadLookAt();
  UpdateCatch();
  UpdateRunAndStop();
  UpdateThrow();
  UpdateBaseStep();

  const bool isOver = now() > ReachTime;
  switch (CurAction) {
    case eDR_GIVEUP:
      if (isOver && FirstTime(Flag::Stop)) {
        ResetMove();
        StopRun(StopMotion::Plain);
      }
      break;
    case eDR_PITCHER_CATCHER_DELAY:
      if (isOver) TryNextAction();
      break;
    case eDR_BASE_FAST_COVER:
    case eDR_BASE_FAST_COVER_WITHOUT_DELAY:
      if (isOver) return SetAction(eDR_BASE_REACHING);
      [[fallthrough]];
    case eDR_BASE_COVER_SLOW_DOWN:
    case eDR_BASE_SLOW_WALK_COVER:
      if (!bStart && now() >= StartTime) SetUpBaseCover();
      break;
    case eDR_BASE_REACHING:
      if (isOver) SetAction(eDR_BASE_REACH_END);
      break;
    case eDR_BASE_REACH_END:
      if (isOver) SetAction(eDR_ON_BASE, Vec3{0}, kNoEnd, CurAction);
      break;
    case eDR_ON_BASE: {
      UpdateStandTurn();
      bool awaitsThrow = m_Manager->play().ThrowTargetPlayer == role() || forced.action == eDR_CATCH_THROW_BALL;
      if (!awaitsThrow && DefenseAIUtility::SomeoneOnBase(MyBase)) SetAction(eDR_BASE_CLEAR);
      break;
    }
    case eDR_BASE_CLEAR:
    case eDR_JUST_LOOK_THE_BALL:
    case eDR_GIVEUP_BASE:
    case eDR_BASE_ROAMING:
      UpdateStandTurn();
      break;
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
      if (isOver) SetAction(eDR_BASE_ROAMING, Vec3{0}, kNoEnd, CurAction);
      break;
    case eDR_CATCH_BALL_DELAY_WAIT:
    case eDR_CATCH_BALL_DELAY_STEP:
      if (isOver) Update_CheckMoveRunner();
      break;
    case eDR_SLOW_DOWN:
      if (GroundDistance(FootPosition(), TargetPosition) < 3 && FirstTime(Flag::Stop)) {
        m_Player->parameter->ResetParameterTRIGGER(Trigger::StartStep);
        Fire(Trigger::Wait);
      }
      break;
    case eDR_1B_SITUATION_END_THROW:
      if (isOver && FirstTime(Flag::Ready) && Game().ballMgr.ballType == BallType::CatchBall) {
        Game().ballMgr.CatchTheBall(m_Player->playerThrowHand);
      }
      break;
    case eDR_1B_CATCH_GO_DUGOUT:
      if (isOver && FirstTime(Flag::Stop)) {
        AimAtDugout();
        SetUpGoDugout(true);
      }
      break;
    default:
      break;
  }
}
