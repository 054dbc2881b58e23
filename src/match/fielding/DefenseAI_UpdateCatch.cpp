#include "match/actors/AIRotator.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;
using enum E_DEF_CATCH_TYPE_NEW;

namespace {

/// In seconds: how much earlier a catch on the run starts, so that one motion can blend into the other.
constexpr float kBlendTime = 0.1f;
/// In metres a second: how fast an outfielder moves while he watches how the ball comes off the fence.
constexpr float kShuffleSpeed = 2;

std::optional<StepMotion> SlowStepAfter(RunMotion run) {
  switch (run) {
    case RunMotion::Front:
      return StepMotion::Front;
    case RunMotion::ForeHand:
      return StepMotion::ForeHand;
    case RunMotion::BackHand:
      return StepMotion::BackHand;
    case RunMotion::BackOverForeHand:
      return StepMotion::BackOverForeHand;
    case RunMotion::BackOverBackHand:
      return StepMotion::BackOverBackHand;
    default:
      return {};
  }
}

}  // namespace

bool DefenseAI::IsCatchDue(float early) { return now() + early > MotionStartTime && FirstTime(Flag::Catch); }

void DefenseAI::UpdateCatch() {
  switch (CurAction) {
    case eDR_CATCH_FLY_BALL:
      return UpdateFlyCatch();
    case eDR_MUF_FLY_BALL:
      return UpdateFlyCatchFail();
    case eDR_JUMP_CATCH:
    case eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL:
    case eDR_FUMBLE_TUNNEL:
      return UpdateStopAndCatch();
    case eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL:
      return UpdateStopAndCatch_FensePlay();
    case eDR_DIVING_CATCH_FLY_BALL:
    case eDR_DIVING_CATCH_GROUND_BALL:
    case eDR_CATCH_LINEDRIVE_FLY_BALL:
    case eDR_CATCH_LINEDRIVE_GROUND_BALL:
    case eDR_RUNNING_CATCH_GROUND_BALL:
      if (IsCatchDue(kBlendTime)) FireAlone(Trigger::StartCatch);
      return;
    case eDR_FENCE_PLAY_CATCH:
      if (IsCatchDue()) FireAlone(Trigger::StartCatch);
      return;
    case eDR_FENCE_JUMP_CATCH:
    case eDR_FENCE_JUMP_CATCH_FAIL:
    case eDR_FENCE_JUMP_CATCH_GIVEUP:
      if (!IsCatchDue()) return;
      TurnToward(TargetPosition, 0.5f);
      return FireAlone(CurAction == eDR_FENCE_JUMP_CATCH ? Trigger::StartCatch : Trigger::StartCatchFail);
    case eDR_FENCE_PLAY_TRACKING:
      if (!GetValue(Flag::FensePlayDirect)) AwaitRebound();
      return;
    case eDR_DIVING_MISS:
    case eDR_JUMP_CATCH_MISS:
    case eDR_CATCH_LINEDRIVE_MISS:
    case eDR_RUNNING_CATCH_GROUND_BALL_MISS:
      return UpdateMiss();
    default:
      return UpdateThrowCatch();
  }
}

void DefenseAI::AwaitRebound() {
  if (now() > ReachTime && FirstTime(Flag::SlowDown)) {
    float wait = std::max(forced.startTime - now(), 0.f);
    Vec3 place = MoveTowards(FootPosition(), forced.targetPos, kShuffleSpeed * wait);
    SetMove(DefenseMove::Straight(now(), now() + wait, FootPosition(), place));
  }
  if (now() <= MotionStartTime || !FirstTime(Flag::Ready)) return;
  AddValue(Flag::Stop);
  StopRun(IsForehand(forced.targetPos - FootPosition()) ? StopMotion::AtFenceForeHand : StopMotion::AtFenceBackHand);
  TurnToward(TargetPosition, 0.7f);
}

void DefenseAI::UpdateFlyCatch() {
  if (IsCatchDue()) {
    bool staysOnTheRun = IsAnyOf(CatchType, DOUBLE_STEP5, DOUBLE_STEP6, STEP7, STEP8, BACK_STEP2);
    if (!staysOnTheRun && role() != ePP_C) TurnToward(-FootPosition(), 0.2f);
    FireAlone(Trigger::StartCatch);
  }
  if (GetValue(Flag::SlowDown)) return SettleUnderFly(1);
  if (GetValue(Flag::Stop) || GetValue(Flag::Catch)) return;

  float distance = GroundDistance(Position(), TargetPosition);
  if (BallCatchMoveType == BALL_CATCH_MOVE_TYPE::SlowDown && distance < 3) {
    SlowDownUnderFly();
    m_Player->parameter->ResetParameterTRIGGER(Trigger::StartRun);
  } else if (BallCatchMoveType == BALL_CATCH_MOVE_TYPE::FullSpeedStop && distance < 2 &&
             MotionStartTime > now() + 0.5f) {
    AddValue(Flag::Stop);
    StartStep(RunType == RunMotion::BackOverBackHand   ? StepMotion::BrakeOverBackHand
              : RunType == RunMotion::BackOverForeHand ? StepMotion::BrakeOverForeHand
                                                       : StepMotion::Brake);
  }
}

void DefenseAI::UpdateFlyCatchFail() {
  if (IsCatchDue()) FireAlone(Trigger::StartCatch);
  if (GetValue(Flag::Catch)) return;
  SettleUnderFly(1.3f);
  if (!GetValue(Flag::SlowDown) && GroundDistance(Position(), TargetPosition) < 3) SlowDownUnderFly();
}

void DefenseAI::SlowDownUnderFly() {
  AddValue(Flag::SlowDown);
  if (auto step = SlowStepAfter(RunType)) StartStep(*step);
  if (IsInFielder()) m_Manager->Event_BaseCoverSlowDown(eDR_BASE_COVER_SLOW_DOWN);
  SetMove(DefenseMove::Straight(now(), ReachTime, Flat(Position()), TargetPosition));
}

void DefenseAI::SettleUnderFly(float turnTime) {
  if (RemainTime() <= 1 && !Rotator->IsStart) TurnToward(-FootPosition(), turnTime);
  if (RemainTime() < 0 && !GetValue(Flag::Catch) && FirstTime(Flag::Stop)) StartStep(StepMotion::UnderTheBall);
}

void DefenseAI::UpdateStopAndCatch() {
  if (GetValue(Flag::Catch)) return;
  const BallPhysics& ball = matchBall();
  const bool standsStill = IsAnyOf(CatchType, NORMAL1, NORMAL4, JUMP);
  const Vec3 towardBall = ball.CheckFenseImpact(m_Manager->play().CatchTargetTime)
                              ? ball.GetPosition(ball.GetFenseImpactTime())
                              : -Game().ballMgr.GetBallPos();

  if (standsStill && RemainTime() < 0.4f && FirstTime(Flag::Stop)) {
    StopRun(CatchType != JUMP && IsForehand(way()) ? StopMotion::SetForeHand : StopMotion::SetBackHand, true);
    if (CatchType == JUMP) TurnToward(towardBall, 0.4f);
  }
  if (standsStill && RemainTime() < 0.3f && FirstTime(Flag::Ready)) TurnToward(towardBall, 0.3f);
  if (!IsCatchDue()) return;

  if (standsStill) TurnToward(towardBall, 0.2f);
  SetNumber(Param::CatchType, ToInt(CatchType));
  FireAlone(Trigger::StartCatch);
  ResetMove();
  SetMove(DefenseMove::Straight(MotionStartTime, MotionStartTime + 0.6f, FootPosition(), TargetPosition));
  m_Manager->SetThrowTargetIfNotFumble(m_Manager->CalcBestThrowTarget(role()));
}

void DefenseAI::UpdateStopAndCatch_FensePlay() {
  if (GetValue(Flag::Catch)) return;
  Vec3 towardFence = Flat(matchBall().GetPosition(matchBall().GetFenseImpactTime())) - TargetPosition;
  const bool standsStill = IsAnyOf(CatchType, NORMAL1, NORMAL4);
  if (standsStill && RemainTime() < 0.2f && FirstTime(Flag::Ready)) {
    StopRun(IsForehand(towardFence) ? StopMotion::SetBackHand : StopMotion::SetForeHand);
  }
  if (standsStill && RemainTime() < 0.1f && FirstTime(Flag::Stop)) TurnToward(towardFence, 0.4f);
  if (!IsCatchDue()) return;
  ResetMove();
  if (!standsStill) LookAtPosition(Flat(m_Manager->BallCatchTargetPosition()));
  SetNumber(Param::CatchType, ToInt(CatchType));
  FireAlone(Trigger::StartCatch);
}

void DefenseAI::UpdateMiss() {
  const float sinceTry = now() - MotionStartTime;
  switch (CurAction) {
    case eDR_DIVING_MISS:
      if (IsCatchDue()) {
        BodyRotation_TargetPos();
        FireAlone(Trigger::StartCatchFail);
      }
      if (sinceTry > 0.5f && FirstTime(Flag::Ready)) TellRunnersOfLooseBall(MyMissCatchType);
      if (sinceTry <= Const::Diving_Standup_Delay) return;
      TurnToward(m_Manager->BallCatchTargetPosition() - FootPosition(), 0.2f);
      return NextActionOrWatch();
    case eDR_JUMP_CATCH_MISS:
      if (IsCatchDue()) {
        Fire(Trigger::StartCatchFail);
        missMotion == MissMotion::Jump ? TurnToward(-TargetPosition, 0.5f) : BodyRotation_TargetPos();
      }
      if (sinceTry > 1.25f && FirstTime(Flag::Ready)) TurnToward(m_Manager->CatcherTargetPos() - TargetPosition, 0.5f);
      if (sinceTry > 1.5f) NextActionOrWatch();
      return;
    case eDR_CATCH_LINEDRIVE_MISS:
      if (IsCatchDue(kBlendTime)) FireAlone(Trigger::StartCatch);
      if (sinceTry > Const::Fumble_Delay) NextActionOrWatch();
      return;
    default:
      if (RemainTime() < 0.4f && FirstTime(Flag::Catch)) Fire(Trigger::StartCatchFail);
      if (sinceTry > 0.5f && FirstTime(Flag::Ready)) TellRunnersOfLooseBall(MyMissCatchType);
      if (RemainTime() < -1) NextActionOrWatch();
  }
}

void DefenseAI::TellRunnersOfLooseBall(HitKind missedType) {
  HitKind kind = m_Manager->RunnerJudgment_HitBall(RunnerBallJudgmentTiming::OnBound, missedType);
  if (kind != HitKind::None) runners().OnCatchRunnerState(false, kind);
}
