/*
 * Moves a fielder across the field and turns his body and head. The reach formulas turn running
 * speed and acceleration into times and distances, the move functions pack the start, the target
 * and their two times into a move, and `UpdateMove` then places the player along it. The animation
 * runs beside this through animator parameters and triggers, so a change to a move needs a
 * matching change to the motion. `UpdateRunAndStop` compares the time left with limits that depend
 * on the current action, and ends the run. Targets and times must be set before a run starts,
 * because its motion and blend are derived from `way()`.
 */
#include "match/actors/AIHeadLookAt.h"
#include "match/actors/AIRotator.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;

namespace {

/// In degrees: how wide the angle is that counts as in front of a fielder. The angle behind him is just as wide.
/// `kTurnFrontAngle` is for turning on the spot.
constexpr float kFrontAngle = 80, kTurnFrontAngle = 90;
/// The seconds that the stop at the end of a run takes.
constexpr float kStopTime = 0.8f;
/// Seconds between two turns of a fielder who watches the play.
constexpr float kStandTurnPause = 1.5f;
constexpr float kEyeHeight = 1.8f;

/// In degrees; positive if `direction` lies to the left.
float AngleFrom(Vec3 facing, Vec3 direction) { return PhysicsUtil::GetAngleXZ(facing, direction); }

}  // namespace

// Speed grows evenly until `accelTime`, which covers half of what full speed would cover in that
// time. With a speed of 8 and an acceleration time of 1, the first 4 m are the run-up: 1 m takes
// 0.5 s and 10 m take 1 + 6/8 = 1.75 s. The result is a point in time, not a duration, as
// `StartTime` is added.
float DefenseAI::Calc_ReachTime_WithAccelerate(float fDist, std::optional<float> fAccelTime) const {
  float speed = DefenseRunSpeed(), accelTime = fAccelTime ? *fAccelTime : AccelTime();
  float runUp = speed * accelTime / 2;
  // A negative distance counts as zero, which keeps the square root from giving a value that is
  // not a number.
  if (fDist < runUp) return StartTime + std::sqrt(2 * std::max(fDist, 0.f) * accelTime / speed);
  return StartTime + accelTime + (fDist - runUp) / speed;
}

// The inverse of `Calc_ReachTime_WithAccelerate`, but it takes a duration counted from the start
// of the run. With a speed of 8 and an acceleration time of 1, 0.5 s gives 1 m and 1.75 s give 10
// m.
float DefenseAI::Calc_ReachDist_WithAccelerate(float fReachTime) const {
  float speed = DefenseRunSpeed(), accelTime = AccelTime();
  if (fReachTime <= 0) return 0;
  // The division cannot meet an acceleration time of zero: this branch needs one that is longer
  // than a positive `fReachTime`.
  if (fReachTime < accelTime) return speed / accelTime * fReachTime * fReachTime / 2;
  return speed * (fReachTime - accelTime / 2);
}

// Half of `frontAngle` lies on either side of the facing. With 80 degrees, less than 40 is in
// front, 140 or more is behind, and the rest is split by hand.
Side DefenseAI::SideOf(Vec3 direction, Vec3 facing, float frontAngle) const {
  float angle = AngleFrom(facing, direction);
  // Written so that a point under the fielder's feet, whose angle is not a number, counts as in front of him.
  if (!(std::abs(angle) >= frontAngle / 2)) return Side::Front;
  if (std::abs(angle) >= 180 - frontAngle / 2) return Side::Back;
  // Left of the facing is the forehand side, unless the fielder is left-handed; the inequality
  // swaps the two sides for him.
  return (angle > 0) != isLeftHand() ? Side::ForeHand : Side::BackHand;
}

Side DefenseAI::Is_Forehand_Or_BackHand_Or_Front_Or_Back(Vec3 direction) const {
  return SideOf(direction, facing(), kFrontAngle);
}

Side DefenseAI::Is_Forehand_Or_BackHand(Vec3 direction) const {
  return (AngleFrom(facing(), direction) > 0) != isLeftHand() ? Side::ForeHand : Side::BackHand;
}

Side DefenseAI::Is_Forehand_Or_BackHand_Or_Front_Or_Back_New(Vec3 direction) const {
  using enum BALL_CATCH_DIRECTION;
  static constexpr std::array kForehand{Front, Front_ForeHand, ForeHand, Back_ForeHand, Back};
  static constexpr std::array kBackhand{Front, Front_BackHand, BackHand, Back_BackHand, Back};
  // Rounds to the nearest of five directions that lie 45 degrees apart. An angle of 20 gives 42.5
  // / 45, so index 0; 30 gives 52.5 / 45, so index 1; 180 gives 4.5, so index 4, the last entry.
  int sector = TruncToInt((std::abs(AngleFrom(facing(), direction)) + 22.5f) / 45);
  return At(IsForehand(direction) ? kForehand : kBackhand, sector);
}

void DefenseAI::AimAtReachablePoint() {
  // `ReachTime` is a point in time and the distance formula wants a duration, hence the
  // subtraction.
  TargetPosition = SetVectorDist(OrigPosition, TargetPosition, Calc_ReachDist_WithAccelerate(ReachTime - StartTime));
}

void DefenseAI::PullTargetBack(float metres) { TargetPosition = ExtendVector(OrigPosition, TargetPosition, -metres); }

void DefenseAI::ShiftTargetLeft(float metres) {
  TargetPosition += Normalized(PhysicsUtil::RotateVectorToAngle(way(), 90)) * metres;
}

void DefenseAI::MoveStraight() { SetMove(DefenseMove::Straight(StartTime, ReachTime, OrigPosition, TargetPosition)); }

void DefenseAI::MoveAccelerated() {
  // Uses the same speed and acceleration time as `Calc_ReachDist_WithAccelerate`, so a target from
  // `AimAtReachablePoint` fits the move.
  SetMove(DefenseMove::Accelerated(DefenseRunSpeed(), StartTime, ReachTime, OrigPosition, TargetPosition, AccelTime()));
}

void DefenseAI::UpdateMove() {
  auto step = moves.Update(now());
  if (!step) return;
  // Must come before the position is set: once the fielder stands on the point, there is no
  // direction left to look in.
  if (step->isSteering) LookAtPosition(step->position);
  m_Player->SetPosition(step->position, true);
}

void DefenseAI::RunTrigger(RunMotion motion) {
  RunType = motion;
  AddValue(Flag::Run);
  // The animator needs to know the type when the trigger starts the run, so the parameter is set
  // first.
  SetNumber(Param::RunType, ToInt(motion));
  Fire(Trigger::StartRun);
  // Resets the blend to its maximum. A caller that wants another value has to set it after this
  // call, as `EnterRunCatchThrow` does.
  SetRunBlend(Const::Run_Blend_Max_Value);
}

void DefenseAI::StartRun(bool bFrontRun) {
  if (bFrontRun) return RunTrigger(RunMotion::Front);
  // The eight-way split decides about running backwards, because its back sectors begin at 112.5
  // degrees, while the four-way split calls a direction back from 140. At 120 degrees he therefore
  // runs backwards over one shoulder; at 100 he takes the sideways run below.
  if (IsAnyOf(Is_Forehand_Or_BackHand_Or_Front_Or_Back_New(way()), Side::Back, Side::Back_ForeHand,
              Side::Back_BackHand)) {
    return RunTrigger(IsForehand(way()) ? RunMotion::BackOverForeHand : RunMotion::BackOverBackHand);
  }
  // The cast relies on `RunMotion` having the same numbers as `Side` for these directions.
  RunTrigger(RunMotion(Is_Forehand_Or_BackHand_Or_Front_Or_Back(way())));
}

void DefenseAI::StartRunAndStop(std::optional<RunMotion> runType) {
  // `UpdateRunAndStop` waits for this moment to begin the stop, so `ReachTime` must already be
  // final. With a `ReachTime` of 12 the stop begins at 11.2.
  MotionStartTime = ReachTime - kStopTime;
  RunTrigger(runType.value_or(RunMotion(Is_Forehand_Or_BackHand_Or_Front_Or_Back(way()))));
}

/// Lets the fielder walk backwards to his base, so that he keeps the play in sight.
void DefenseAI::StartWalk() {
  RunTrigger(RunMotion::Walk);
  TurnToward(-way(), 0.4f);
}

void DefenseAI::StartStep(StepMotion motion) {
  SetNumber(Param::StepType, ToInt(motion));
  Fire(Trigger::StartStep);
}

void DefenseAI::StopRun(StopMotion motion, bool alone) {
  SetNumber(Param::StopRunType, ToInt(motion));
  // Has to precede `Fire`, or it would clear the stop trigger as well.
  if (alone) ResetTriggers();
  Fire(Trigger::StopRun);
}

void DefenseAI::StandStill() {
  // A stop trigger that is still pending could otherwise play after the fielder has come to rest.
  m_Player->parameter->ResetParameterTRIGGER(Trigger::StopRun);
  Fire(Trigger::Wait);
}

void DefenseAI::SetRunBlend(float blend) { m_Player->parameter->SetParameterFLOAT(Param::RunBlend, blend); }

// Maps the average speed of the move to a blend along three straight pieces that join at the
// minimum and middle speeds. A speed halfway between those two gives a blend halfway between their
// values.
float DefenseAI::CalcRunBlendValue() const {
  using namespace DefenseConst_No_TBL;
  // A move without duration counts as standing, which also avoids a division by zero.
  float speed = ReachTime > StartTime ? Magnitude(way()) / (ReachTime - StartTime) : 0;
  if (speed <= Run_Blend_Min_Speed) return Lerp(0.f, Run_Blend_Min_Value, speed / Run_Blend_Min_Speed);
  if (speed <= Run_Blend_Mid_Speed) {
    return Lerp(Run_Blend_Min_Value, Run_Blend_Mid_Value, InverseLerp(Run_Blend_Min_Speed, Run_Blend_Mid_Speed, speed));
  }
  return Lerp(Run_Blend_Mid_Value, Run_Blend_Max_Value, InverseLerp(Run_Blend_Mid_Speed, Run_Blend_Max_Speed, speed));
}

// `FirstTime` stands last in its conditions, so it is not asked until the time is right.
void DefenseAI::UpdateRunAndStop() {
  const float left = RemainTime();
  switch (CurAction) {
    case eDR_OUTFIELDER_HOMERUN_FOLLOW:
    case eDR_RELAY:
    case eDR_HOME_CUT_MAN:
      if (GetValue(Flag::Run) && now() > MotionStartTime && FirstTime(Flag::Stop)) StopAtTarget();
      break;
    case eDR_START_TOWARD_BALL:
      if (left < Const::Hit_Ball_Trace_Turn_Time && FirstTime(Flag::Stop)) StopAtTarget();
      break;
    // The cases build on each other. The pitcher starts to stop with 0.5 s left, stands with 0.1 s
    // left and looks for his next action at zero; the base covers join at the standing step, with
    // 0.2 s left. If one long frame passes both limits, `StandStill` clears the stop trigger that
    // was just fired.
    case eDR_PITCHER_BACKUP:
      if (left < 0.5f && !GetValue(Flag::Ready) && FirstTime(Flag::Stop)) StopRun(StopMotion::Turning);
      [[fallthrough]];
    case eDR_BASE_COVER_SLOW_DOWN:
    case eDR_BASE_SLOW_WALK_COVER:
      if (left < (CurAction == eDR_PITCHER_BACKUP ? 0.1f : 0.2f) && FirstTime(Flag::Ready)) {
        StandStill();
        // Measured from the end of the run, since he has not quite arrived yet.
        TurnToward(BallOrHolderPos() - TargetPosition, 0.2f);
      }
      [[fallthrough]];
    case eDR_OUTFIELDER_JUST_FOLLOW:
      if (left <= 0) TryNextAction();
      break;
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
      if (StartTime < now() + 0.1f && !GetValue(Flag::Run)) StartNearBaseRun();
      if (left < 0.2f && FirstTime(Flag::Ready)) StandStill();
      break;
    case eDR_CATCH_BACKUP:
      if (left < 0 && FirstTime(Flag::Stop)) StopRun(StopMotion::Short);
      break;
    default:
      break;
  }
}

/// Stops the run, and turns the fielder to where he is needed next.
void DefenseAI::StopAtTarget() {
  // Comes before the turns below: they start the rotator, and facing a point directly, as
  // `LookAtPosition` does, resets it.
  BodyRotation_TargetPos();
  ResetMove();
  Vec3 next = m_Manager->BallCatchTargetPosition();
  switch (CurAction) {
    case eDR_HOME_CUT_MAN:
      TurnToward(m_Manager->CatcherPos() - TargetPosition, kStopTime);
      return StopRun(StopMotion::Plain);
    case eDR_RELAY:
      TurnToward(next - TargetPosition, kStopTime);
      return StopRun(StopMotion::Turning);
    case eDR_START_TOWARD_BALL:
      // When a run to a base is lined up in `forced`, he turns towards that run instead of towards
      // the catch.
      if (forced.action == eDR_FAST_MOVE_NEAR_BASE) next = Match::Utility::GetNearBasePos(ToInt(forced.base));
      if (forced.action == eDR_BASE_FAST_COVER_WITHOUT_DELAY) next = BasePos(forced.base);
      TurnToward(next - TargetPosition, Const::Hit_Ball_Trace_Turn_Time);
      return StopRun(StopMotion::Short);
    default:
      return StopRun(StopMotion::Turning);
  }
}

void DefenseAI::TurnToward(Vec3 direction, float seconds, float delay) {
  Rotator->SetRotate(direction, seconds, delay);
}

void DefenseAI::LookAtPosition(Vec3 vPos) {
  // A turn that is still running would pull the fielder away from the point again.
  if (Rotator) Rotator->ResetRotator();
  m_Player->LookAt(vPos);
}

// Mirrors the target through his feet, so that he faces exactly away from it.
void DefenseAI::BodyRotation_180TargetPos() { LookAtPosition(2.f * FootPosition() - TargetPosition); }

void DefenseAI::SetupStandTurn(bool bForce) {
  Vec3 direction = GetTurnTargetPos() - FootPosition();
  float angle = AngleFrom(facing(), direction);
  // The angle is not a number when the target lies under his feet; even a forced turn is dropped
  // then.
  if (std::isnan(angle) || (std::abs(angle) < Const::Stand_Turn_Minimum_Angle && !bForce)) return;

  // `TurnType` is 1 to 3 for a small, a big and a full turn to the left, and 4 to 6 for the same to the right.
  bool isBehind = SideOf(direction, facing(), kTurnFrontAngle) == Side::Back;
  // From 135 degrees on the target counts as behind. A target at -170 degrees gives size 3 and so
  // type 6, the full turn to the right.
  int size = isBehind ? 3 : std::abs(angle) >= Const::Stand_Turn_Big_Turn_Angle ? 2 : 1;
  SetNumber(Param::TurnType, angle < 0 ? 3 + size : size);
  Fire(Trigger::StartTurn);
  TurnToward(direction, 0.5f, 0.1f);
  AddValue(Flag::Ready, false);
  // Here `ReachTime` holds the moment at which the turn began; `UpdateStandTurn` counts the pause
  // from it.
  ReachTime = now();
}

void DefenseAI::UpdateStandTurn() {
  if (GetValue(Flag::Ready) && now() > ReachTime + kStandTurnPause) SetupStandTurn(false);
}

// The order matters: a ball out of the park, or a hit that no fielder is assigned to, is watched
// where it lands. After a catch the fielder who has the ball counts, and before it the planned
// catching point, except on a foul.
Vec3 DefenseAI::GetTurnTargetPos() const {
  Vec3 landing = Flat(matchBall().GetImpactPosition(0));
  if (IsOutOfThePark() || (m_Manager->play().CatchPlayerPosition == ePP_NONE && Info().isHit)) return landing;
  if (m_Manager->play().BallCatchDone) return Flat(m_Manager->CatcherPos());
  return Info().isFoul ? landing : Flat(m_Manager->CatcherTargetPos());
}

Vec3 DefenseAI::BallOrHolderPos() const {
  return Flat(m_Manager->play().BallCatchDone ? m_Manager->CatcherPos() : Game().ballMgr.GetBallPos());
}

void DefenseAI::SetHeadLook(bool isOn) {
  if (HeadLookComponent) HeadLookComponent->SetEnabled(isOn);
}

// Cases that break look at `ball`, whose height they may have changed; cases that return have
// dealt with the look target themselves.
void DefenseAI::UpdateHeadLookAt() {
  if (!HeadLookComponent) return;
  Vec3 ball = Game().ballMgr.GetBallPos();
  switch (CurAction) {
    case eDR_PITCHER_LOOK_THE_BALL:
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
    case eDR_START_TOWARD_BALL:
      // Keeps the head level for a low ball; above 3 m the gaze follows the real height.
      if (ball.y <= 3) ball.y = kEyeHeight;
      break;
    case eDR_BASE_FAST_COVER:
    case eDR_BASE_FAST_COVER_WITHOUT_DELAY:
    case eDR_BASE_REACHING:
    case eDR_BASE_REACH_END:
    case eDR_BASE_CLEAR:
    case eDR_BASE_ROAMING:
      ball.y = kEyeHeight;
      break;
    case eDR_JUST_LOOK_THE_BALL:
    case eDR_ON_BASE:
      // `SetupStandTurn` clears `Ready`, so the head stops following the ball while the body
      // turns.
      SetHeadLook(GetValue(Flag::Ready));
      break;
    case eDR_JUMP_CATCH_MISS:
    case eDR_RUNNING_CATCH_GROUND_BALL_MISS:
    case eDR_RELAY:
      break;
    case eDR_CATCH_FLY_BALL:
    case eDR_DIVING_CATCH_FLY_BALL:
    case eDR_JUMP_CATCH:
    case eDR_DIVING_CATCH_GROUND_BALL:
    case eDR_RUNNING_CATCH_GROUND_BALL:
    case eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL:
    case eDR_MUF_FLY_BALL:
    case eDR_FUMBLE_TUNNEL:
      if (m_Manager->play().BallCatchDone) SetHeadLook(false);
      break;
    case eDR_CATCH_BALL_DELAY_WAIT:
    case eDR_CATCH_BALL_DELAY_STEP:
      return LookAtLeadRunner();
    case eDR_CATCHER_LOOK_THROW_TARGET:
      HeadLookComponent->TargetPos = throwStep.ThrowTargetPos;
      return BodyRotation_TargetPos();
    default:
      if (GetValue(Flag::Catch)) SetHeadLook(false);
  }
  HeadLookComponent->TargetPos = ball;
}

void DefenseAI::LookAtLeadRunner() {
  // Switched off first, so the head stays free during the first half second and when no runner
  // qualifies.
  SetHeadLook(false);
  if (now() < StartTime + 0.5f) return;
  // Goes from third base back to the batter, so the runner closest to scoring wins. One who stands
  // on the base that this fielder is concerned with is passed over.
  for (Role runnerRole : {ePP_RUNNER_3B, ePP_RUNNER_2B, ePP_RUNNER_1B, ePP_BATTER}) {
    Ref<PlayerAIAttack> runner = runners().GetRunner(runnerRole);
    if (!IsAlive(runner) || (IsRealBase(ActionBase) && runner->runState() == StandingOn(ActionBase))) continue;
    SetHeadLook(true);
    HeadLookComponent->TargetPos = Flat(runner->position()) + kAxisUp * 1.6f;
    return;
  }
}
