/*
 * Moves the outfielders who follow a ball, play it off the fence or leap at the fence, and the
 * relay man, the cut man and the backups. An Enter method usually works out a point from the
 * planner's catch or from the ball's path, limits it to what he can cover in the time, and starts
 * the run. For a rebound the catch motion is chosen first, because it decides where he has to
 * stand. Some methods hand over to another action when there is nothing to follow or to back up.
 */
#include "match/actors/AIRotator.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;

namespace {

/// For an outfielder's leap at the fence: how many seconds before its highest point he jumps, and how many metres from
/// the fence.
constexpr float kFenceJumpTime = 0.8f, kFenceTakeOffDistance = 1.5f;
// In metres: how far behind the base the pitcher stands, on the line from the catch point.
constexpr float kBackupDistance = 10;

/// The base to which an outfielder will most likely throw; `None` if nobody is on base.
Base BaseToBackUp(const DefenseAIManager& planner) {
  auto isOn = [](Role runner) { return static_cast<bool>(runners().GetRunner(runner)); };
  bool isExtraBaseHit =
      planner.play().HitBallCatchType == HitKind::OutfieldHit_Long ||
      (planner.play().HitBallCatchType == HitKind::OutfieldHit_Short && planner.play().CatchTargetTime > 2.5f);
  if (isOn(ePP_RUNNER_3B) && (isOn(ePP_RUNNER_2B) || !isExtraBaseHit)) return Base::BaseH;
  if (isOn(ePP_RUNNER_2B)) return isExtraBaseHit ? Base::BaseH : Base::Base3;
  if (isOn(ePP_RUNNER_1B)) return isExtraBaseHit ? Base::Base3 : Base::Base2;
  // A runner on third gets past the tests above only if he is alone and the hit is good for extra
  // bases. He is taken to score, so the play is at second.
  return isOn(ePP_RUNNER_3B) ? Base::Base2 : Base::None;
}

/// Where the relay man stands: halfway between the catch and the base to which the ball will go, but not too far out.
Vec3 RelayPoint(const DefenseAIManager& planner) {
  auto halfway = [&](Vec3 anchor, float limit) {
    // The limit counts from the anchor: with the catch 50 m from second base, halfway is 25 m, but
    // he stands 10 m from the base.
    return MoveTowards(anchor, Lerp(anchor, Flat(planner.BallCatchTargetPosition()), 0.5f), limit);
  };
  if (Game().playerMgr.GetAliveRunnerCount() == 0) return halfway(BasePos(Base::Base2), 10);
  if (planner.play().CatchPlayerPosition == ePP_LF) return halfway(BasePos(Base::BaseH), 50);
  return halfway(Lerp(BasePos(Base::Base3), BasePos(Base::BaseH), 0.5f), 35);
}

}  // namespace

void DefenseAI::EnterHomerunFollow() {
  if (IsOutOfThePark()) TargetPosition = Flat(matchBall().GetImpactPosition(0));
  float distance = std::max(Magnitude(way()) - 1, 0.f);
  // If something blocks the way, he stops 3 m before it, or stays put if he is nearer than that.
  if (Vec3 wall; !Match::Utility::IsFloor_NotCheckFromSky(OrigPosition, TargetPosition, wall)) {
    distance = std::max(GroundDistance(OrigPosition, wall) - 3, 0.f);
    TargetPosition = SetVectorDist(OrigPosition, wall, distance);
  }
  // He follows at the slow pace: 5 seconds at 4 m/s allow 20 m, so a target 30 m away is cut to
  // 20.
  float reach = std::max(ReachTime - StartTime, 0.f) * SlowMoveSpeed();
  if (distance > reach) TargetPosition = SetVectorDist(OrigPosition, TargetPosition, reach);
  StartRun();
  MotionStartTime = ReachTime - 0.8f;
  MoveStraight();
}

void DefenseAI::EnterJustFollow() {
  ResetTriggers();
  Ref<DefenseAI> teammate = m_Manager->holder();
  if (!teammate) return SetAction(eDR_JUST_LOOK_THE_BALL);
  if (teammate->task().CurAction == eDR_FENCE_PLAY_TRACKING) return SetAction(eDR_OUTFIELDER_FENSEPLAY_FOLLOW);

  TargetPosition = ExtendVector(Vec3{0}, TargetPosition, Random::Float(2, 4));
  // Must come before `ReachTime` is replaced below, because the slowdown is timed by the plan and
  // not by his own arrival.
  PushNextAction(eDR_SLOW_DOWN, TargetPosition, ReachTime - 1);
  ReachTime = ArrivalTime();
  StartRunAndStop();
  MoveAccelerated();
  // At `ReachTime` he begins to slow down, which should be well before he gets there. His pace is already set.
  ReachTime = Lerp(StartTime, ReachTime, 0.7f);
}

void DefenseAI::EnterFencePlayFollow() {
  if (!m_Manager->holder()) return SetAction(eDR_JUST_LOOK_THE_BALL);
  Vec3 catchPoint = Flat(m_Manager->BallCatchTargetPosition());
  float nearest = Tuning(Figure::FENCEPLAY_BACKUP_DISTANCE_MIN);
  if (nearest > Distance(OrigPosition, catchPoint)) {
    Rotator->SetRotate(catchPoint, OrigPosition, 0.5f);
    return GetReadyToBackUp();
  }
  TargetPosition = catchPoint;
  PullTargetBack(Random::Float(nearest, Tuning(Figure::FENCEPLAY_BACKUP_DISTANCE_MAX)));
  ReachTime = m_Manager->play().CatchTargetTime;
  float speed = DefenseRunSpeed() * Tuning(Figure::FENCEPLAY_DECREASE_SPEED_RATE);
  TargetPosition = MoveTowards(OrigPosition, TargetPosition, speed * (ReachTime - StartTime));
  MoveStraight();
  RunTrigger(RunMotion::RunningOn);
}

void DefenseAI::GetReadyToBackUp() {
  if (!FirstTime(Flag::Ready)) return;
  SetNumber(E_PARAMETER_DEFENDER::nCommonDetailType, 2);
  Fire(Trigger::Ready);
}

void DefenseAI::EnterFenceTracking() {
  TargetPosition = Flat(matchBall().GetPosition(matchBall().GetFenseImpactTime()));
  AimAtReachablePoint();
  StartRun();
  MotionStartTime = ReachTime - 0.7f;
  MoveAccelerated();
}

void DefenseAI::EnterFenceCatch() {
  ResetTriggers();
  TurnToward(TargetPosition - FootPosition(), 0.2f);
  SetUpRunningGroundCatch(ReachTime);
  MoveStraight();
}

void DefenseAI::EnterFenceRebound() {
  ResetTriggers();
  float ballTime = ReachTime, accelTime = AccelTime() * Const::After_Fense_Play_Reaction_Rate;
  // Only a first estimate, which `SetGroudCatchType` needs to choose the motion. The motion then
  // moves the target, so the time is worked out again below.
  ReachTime = Calc_ReachTime_WithAccelerate(Magnitude(way()), accelTime);
  SetGroudCatchType(ballTime, true);
  AimGloveAtRebound();
  // If the fielder has to hurry, he gets there just as the catching motion starts.
  const float atEase = Calc_ReachTime_WithAccelerate(Magnitude(way()), accelTime);
  const bool hurries = atEase > MotionStartTime;
  // With a ball time of 3.0 and `STEP2`, the motion starts at 2.6: an easy arrival at 2.8 is
  // pulled forward to 2.6, while one at 2.2 stays. The lower limit keeps the run from ending
  // before it begins.
  ReachTime = hurries ? std::max(MotionStartTime, StartTime) : atEase;
  if (GetValue(Flag::FensePlayDirect)) {
    SetMove(DefenseMove::Curved(StartTime, ReachTime, OrigPosition, TargetPosition, facing()));
    RunTrigger(RunMotion::Running);
  } else {
    hurries ? MoveStraight()
            : SetMove(DefenseMove::Accelerated(DefenseRunSpeed(), StartTime, ReachTime, OrigPosition, TargetPosition,
                                               accelTime));
    TurnToward(way(), 0.2f);
    RunTrigger(RunMotion::AfterRebound);
  }
  QueueWait(1);
}

void DefenseAI::AimGloveAtRebound() {
  // In metres: where the ball will be, seen from the place where the fielder starts his catch. If he runs, it is
  // `kStride` ahead and `kBeside` to the side; if he stands, it is `kInFront` ahead.
  constexpr float kStride = 2.4f, kBeside = 0.25f, kInFront = 0.65f;
  // For the standing catches the target moves straight away from the fence, so that the ball
  // reaches him in front.
  if (!IsAnyOf(CatchType, CatchMotion::STEP2, CatchMotion::STEP3)) {
    Vec3 wall = matchBall().GetPosition(matchBall().GetFenseImpactTime());
    TargetPosition = ExtendVector(wall, TargetPosition, kInFront);
    return;
  }
  // For a right-hander `STEP2` takes the ball on his left, so the target moves 0.25 m to the
  // right; for a left-hander it is mirrored.
  bool passesOnHisLeft = (CatchType == CatchMotion::STEP2) != isLeftHand();
  ShiftTargetLeft(passesOnHisLeft ? -kBeside : kBeside);
  PullTargetBack(kStride);
}

void DefenseAI::EnterFenceJump() {
  ResetTriggers();
  TargetPosition = Flat(matchBall().GetPosition(ReachTime));
  const bool isForehand = IsForehand(way());
  CatchType = isForehand ? CatchMotion::FENSE_JUMP2 : CatchMotion::FENSE_JUMP1;
  // Turns the ball's time into the take-off: a ball at 4.0 means a jump at 3.2. `Set_CatchType`
  // adds no lead for these motions, so the start stays there.
  MotionStartTime = ReachTime -= kFenceJumpTime;
  if (Magnitude(way()) >= kFenceTakeOffDistance) {
    PullTargetBack(kFenceTakeOffDistance);
    RunTrigger(isForehand ? RunMotion::BackOverForeHand : RunMotion::BackOverBackHand);
    SetRunBlend(CalcRunBlendValue());
    MoveStraight();
  }
  if (CurAction == eDR_FENCE_JUMP_CATCH_GIVEUP) return SetMissMotion(MissMotion::FenceGiveUp);
  if (CurAction == eDR_FENCE_JUMP_CATCH_FAIL) {
    return SetMissMotion(isForehand ? MissMotion::FenceForeHand : MissMotion::FenceBackHand);
  }
  Set_CatchType(CatchType, ReachTime);
  QueueWait(1);
}

void DefenseAI::EnterRelay() {
  const Vec3 catchPoint = Flat(m_Manager->BallCatchTargetPosition());
  // Without an outfielder on the ball, the time is when it passes the infielders' distance limit.
  float ballTime = IsOutfielder(m_Manager->play().CatchPlayerPosition)
                       ? m_Manager->play().CatchTargetTime
                       : matchBall().GetZPosTime(Tuning(Figure::Infielder_Distance_Limit));
  const float budget = std::max(ballTime - StartTime, 0.f);
  const bool hasJustMissed = CheckCatchFailType(BeforeAction);
  TargetPosition = hasJustMissed ? SetVectorDist(OrigPosition, catchPoint, 2) : RelayPoint(*m_Manager);

  // After his own miss he stays put if less than 1.5 seconds are left or the catch point is too
  // close to need a relay.
  if (hasJustMissed && (budget < 1.5f || Distance(TargetPosition, catchPoint) <= Const::To_Realy_Throw_Min_Dist)) {
    TargetPosition = OrigPosition;
    ReachTime = StartTime;
    TurnToward(catchPoint, 0.2f, 0.8f);
    ResetMove();
    StopRun(StopMotion::AfterMiss, true);
    AddValue(Flag::Stop);
  } else {
    TargetPosition = MoveTowards(OrigPosition, TargetPosition, Calc_ReachDist_WithAccelerate(budget));
    ReachTime = ArrivalTime();
    bool isOnTheMove = hasJustMissed || BeforeAction == eDR_START_TOWARD_BALL;
    StartRunAndStop(isOnTheMove ? std::optional(RunMotion::Running) : std::nullopt);
    MoveStraight();
  }
  MotionStartTime = ReachTime - 0.1f;
}

void DefenseAI::EnterHomeCutMan() {
  ReachTime = std::max(m_Manager->play().CatchTargetTime + 1, StartTime);
  if (IsOutfielder(m_Manager->play().CatchPlayerPosition)) {
    // A third of the way from the origin to the catch point: a catch at z = 90 puts him at z = 30,
    // if he can get that far.
    TargetPosition = MoveTowards(OrigPosition, Flat(m_Manager->BallCatchTargetPosition()) / 3.f,
                                 Calc_ReachDist_WithAccelerate(ReachTime - StartTime));
    ReachTime = ArrivalTime();
  }
  StartRunAndStop();
  MotionStartTime = ReachTime - 0.1f;
  MoveAccelerated();
}

void DefenseAI::EnterPitcherBackup() {
  Base base = BaseToBackUp(*m_Manager);
  if (base == Base::None) return SetAction(eDR_JUST_LOOK_THE_BALL);
  ActionBase = base;
  TargetPosition = ExtendVector(m_Manager->BallCatchTargetPosition(), BasePos(base), kBackupDistance);
  ReachTime = ArrivalTime();
  RunToBackUp();
}

void DefenseAI::EnterCatchBackup() {
  // The extra time has to be added first, because it lengthens the way he can cover before the
  // target is cut back.
  ReachTime += Const::Infielder_Catch_Backup_Time;
  TargetPosition = ExtendVector(Vec3{0}, m_Manager->BallCatchTargetPosition(), 3);
  AimAtReachablePoint();
  RunToBackUp();
}

void DefenseAI::RunToBackUp() {
  StartRunAndStop();
  // Needs the final `ReachTime`: he turns to watching one second before he arrives.
  PushNextAction(eDR_JUST_LOOK_THE_BALL, Vec3{0}, ReachTime - 1);
  MoveAccelerated();
}
