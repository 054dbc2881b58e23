#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;

namespace {

/// In metres a second.
constexpr float kJogSpeed = 2, kWalkSpeed = 1;
/// Seconds that a fielder needs to finish his follow-through after a throw, before he covers a base.
constexpr float kAfterThrowDelay = 2;
/// In metres: how near a fielder has to come to the base for a tag, and how long his last stride to a base is.
constexpr float kTagReach = 0.5f, kLastStride = 0.45f;

constexpr bool IsFastCover(DEFENSE_ACTION action) {
  return IsAnyOf(action, eDR_BASE_FAST_COVER, eDR_BASE_FAST_COVER_WITHOUT_DELAY);
}

}  // namespace

void DefenseAI::AimAtBase() {
  OrigPosition = FootPosition();
  TargetPosition = Flat(BasePos(ActionBase));
}

float DefenseAI::CoverArrivalTime() const {
  if (CurAction == eDR_BASE_FAST_COVER) return ArrivalTime();
  float speed = CurAction == eDR_BASE_COVER_SLOW_DOWN   ? kJogSpeed
                : CurAction == eDR_BASE_SLOW_WALK_COVER ? kWalkSpeed
                                                        : DefenseRunSpeed();
  return StartTime + Magnitude(way()) / speed;
}

void DefenseAI::EnterBaseCover() {
  ReachTime = BaseReachTime = kNever;
  bStart = false;
  if (BeforeAction == eDR_THROW_BALL_DELAY_STEP && CurAction != eDR_BASE_FAST_COVER_WITHOUT_DELAY) {
    StartTime += kAfterThrowDelay;
  }
  if (StartTime <= now()) SetUpBaseCover();
}

void DefenseAI::SetUpBaseCover() {
  bStart = true;
  AimAtBase();
  MyBase = ActionBase;
  if (IsFastCover(CurAction)) {
    if (Magnitude(way()) < Const::Base_Reaching_Start_Dist) return SetAction(eDR_BASE_REACHING);
    PullTargetBack(Const::Base_Reaching_Start_Dist);
  }
  ReachTime = CoverArrivalTime();

  AddValue(Flag::Run);
  if (IsFastCover(CurAction)) {
    BaseReachTime = ReachTime + Const::Base_Reaching_Time + Const::Base_Reach_End_Time;
    StartRunAndStop(RunMotion::Front);
    TurnToward(way(), 0.25f);
  } else if (CurAction == eDR_BASE_COVER_SLOW_DOWN) {
    StartStep(StepMotion::Front);
  } else {
    StartWalk();
  }
  CurAction == eDR_BASE_FAST_COVER ? MoveAccelerated() : MoveStraight();
  PushNextAction(eDR_ON_BASE, TargetPosition, kNever);
}

void DefenseAI::EnterBaseReaching() {
  AimAtBase();
  if (Magnitude(way()) < Const::Base_Reach_End_Start_Dist) return SetAction(eDR_BASE_REACH_END);
  TurnToward(way(), Const::Base_Reaching_Rotation_Time);
  PullTargetBack(Const::Base_Reach_End_Start_Dist);
  ReachTime = StartTime + Const::Base_Reaching_Time;
  BaseReachTime = ReachTime + Const::Base_Reach_End_Time;
  MoveStraight();
  StopRun(StopMotion::Short);
}

void DefenseAI::EnterBaseReachEnd() {
  AimAtBase();
  TurnToward(way(), Const::Base_Reach_End_Rotation_Time);
  ReachTime = BaseReachTime = StartTime + Const::Base_Reach_End_Time;
  SetMove(
      DefenseMove::Straight(StartTime, ReachTime + Const::Base_Reach_End_Rotation_Time, OrigPosition, TargetPosition));
  StopRun(StopMotion::LastStep);
}

void DefenseAI::EnterOnBase() {
  if (BeforeAction == eDR_BASE_REACH_END) SetupStandTurn(true);
  AddValue(Flag::Ready);
  ReachTime = StartTime;
  MyBase = ActionBase;
}

void DefenseAI::EnterBaseClear() {
  ReachTime = StartTime + Const::Base_Clear_Time;
  ResetMove();
  StopRun(StopMotion::OffBase, true);
  TurnToward(Match::Utility::kMound - OrigPosition, Const::Base_Clear_Rotation_Time);
}

void DefenseAI::EnterMoveNearBase() {
  ResetMove();
  MyBase = ActionBase;
  TargetPosition = Flat(Match::Utility::GetNearBasePos(ToInt(ActionBase)));
  StartTime = now() + 0.2f;
  const float jogTime = Magnitude(way()) / kJogSpeed;
  if (CurAction == eDR_FAST_MOVE_NEAR_BASE && DefenseAIUtility::CalcExpectedThrowTime(ToInt(MyBase)) <= jogTime) {
    ReachTime = ArrivalTime();
    return MoveAccelerated();
  }
  // The fielder covers the first half of the way in a third of the time.
  CurAction = eDR_SLOW_MOVE_NEAR_BASE;
  ReachTime = StartTime + jogTime;
  Vec3 halfway = Lerp(OrigPosition, TargetPosition, 0.5f);
  SetMove(DefenseMove::Straight(StartTime, StartTime + jogTime / 3, OrigPosition, halfway));
  SetMove(DefenseMove::Straight(StartTime + jogTime / 3, ReachTime, halfway, TargetPosition));
}

void DefenseAI::StartNearBaseRun() {
  if (CurAction == eDR_FAST_MOVE_NEAR_BASE) {
    RunTrigger(RunMotion::Running);
    return TurnToward(way(), 0.4f);
  }
  bool isBallBeyondHim = DistanceFromHome(OrigPosition) < DistanceFromHome(matchBall().GetPosition()) + 5;
  if (isBallBeyondHim && SideOf(way(), m_Manager->BallCatchTargetPosition(), 90) == Side::Back) {
    AddValue(Flag::Run);
    StartStep(StepMotion::Backpedal);
    return TurnToward(-way(), 0.35f);
  }
  RunTrigger(RunMotion::Jog);
  TurnToward(way(), 0.2f);
}

void DefenseAI::UpdateBaseCover() {
  const bool isOver = now() > ReachTime;
  switch (CurAction) {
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
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
      if (isOver) SetAction(eDR_BASE_ROAMING, Vec3{0}, kNoEnd, CurAction);
      break;
    case eDR_BASE_CLEAR:
    case eDR_BASE_ROAMING:
    case eDR_GIVEUP_BASE:
      UpdateStandTurn();
      break;
    default:
      break;
  }
}

void DefenseAI::EnterTag() {
  m_ThrowCheckTick = now();
  OrigPosition = TargetPosition = BasePos(ActionBase);
  ResetMove();
  m_Player->SetPosition(OrigPosition);
  Set_TagType();
}

void DefenseAI::Set_TagType() {
  using enum TAG_MOTION_TYPE;
  TagType = TAG_1;
  Ref<PlayerAIAttack> runner = m_Manager->GetBaseAheadRunner(ActionBase);
  if (!runner) return;

  bool isReturning = ActionBase != Base::BaseH && runner->runState() == ReturningTo(ActionBase);
  Vec3 comesFrom = Match::Utility::GetBasePos(ToInt(ActionBase) + (isReturning ? 1 : -1));
  Side side = Is_Forehand_Or_BackHand_Or_Front_Or_Back(comesFrom - FootPosition());
  // A fielder who has waited for the throw on a steal is already in the stance from which `TAG_4` starts.
  if (side == Side::ForeHand || GetNumber(Param::TagCatchWaitType) == ToInt(TAG_4)) {
    TagType = TAG_4;
  } else if (side != Side::Front) {
    TagType = side == Side::Back ? TAG_6 : TAG_5;
  }
}

void DefenseAI::EnterRunAndStep() {
  if (BeforeAction == eDR_JUMP_CATCH_THROW_ERROR_BALL) {
    return SetAction(eDR_BASE_STEP, Vec3{0}, now() + Const::Base_Self_Cover_Delay);
  }
  AimAtBase();
  MyBase = ActionBase;
  TurnToward(way(), 0.2f);
  const float distance = Magnitude(way());
  const bool isRunning = BeforeAction == eDR_RUN_CATCH_THROW_BALL;

  if (!isRunning && distance < 2.5f) {
    PullTargetBack(0.75f);
    AddValue(Flag::Stop);
    SetNumber(Param::TouchBaseType, ToInt(TouchMotion::Walking));
    FireAlone(Trigger::TouchBase);
    ReachTime = MotionStartTime = StartTime + 0.55f;
  } else if (isRunning && distance < 1) {
    ReachTime = StartTime + 0.5f;
    MotionStartTime = Lerp(ReachTime, StartTime, kLastStride / distance);
    SetNumber(Param::TouchBaseType, ToInt(TouchMotion::AfterRunningCatch));
  } else {
    if (!isRunning) RunTrigger(RunMotion::Running);
    PullTargetBack(kLastStride);
    ReachTime = StartTime + Magnitude(way()) / DefenseRunSpeed();
    MotionStartTime = ReachTime - 0.3f;
    SetNumber(Param::TouchBaseType, ToInt(TouchMotion::Running));
  }
  QueueWait(-0.3f);
  MoveStraight();
}

void DefenseAI::EnterBaseStep() {
  AimAtBase();
  MyBase = ActionBase;
  TurnToward(way(), 0.2f);
  QueueWait(0.5f);
}

void DefenseAI::EnterRunAndTag() {
  AimAtBase();
  MyBase = ActionBase;
  float distance = Magnitude(way()) - kTagReach;
  if (distance < 0) {
    if (!m_Manager->SetupTag(*this)) SetAction(eDR_CATCH_BALL_DELAY_WAIT, Vec3{0}, now());
    return;
  }
  ReachTime = StartTime + distance / DefenseRunSpeed();
  MotionStartTime = ReachTime - 0.3f;
  BodyRotation_TargetPos();
  RunTrigger(RunMotion::Front);
  QueueWait(0.1f);
  MoveStraight();
}

void DefenseAI::UpdateBaseStep() {
  switch (CurAction) {
    case eDR_BASE_RUN_AND_STEP:
      if (now() > MotionStartTime && FirstTime(Flag::Stop)) FireAlone(Trigger::TouchBase);
      break;
    case eDR_BASE_STEP:
      if (now() > ReachTime && FirstTime(Flag::Stop)) {
        SetNumber(Param::TouchBaseType, ToInt(TouchMotion::AfterJump));
        FireAlone(Trigger::TouchBase);
      }
      break;
    case eDR_BASE_RUN_AND_TAG:
      if (now() > MotionStartTime && FirstTime(Flag::Stop)) StopRun(StopMotion::Plain);
      if (now() > ReachTime && !m_Manager->SetupTag(*this)) SetAction(eDR_CATCH_BALL_DELAY_WAIT, Vec3{0}, now() + 1);
      break;
    default:
      break;
  }
}
