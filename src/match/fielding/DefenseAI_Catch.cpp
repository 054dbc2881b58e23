/*
 * Turns the action chosen for a batted ball into a catch or a miss. A typical Enter method takes
 * the planned `TargetPosition` and `ReachTime`, picks a motion from the ball's height and the side
 * it comes on, moves the target so that the glove and not the body meets the ball, and starts the
 * run. `Set_CatchType` fixes when the motion begins. `ReachTime` first means the ball's time but
 * may become the fielder's own arrival, so a method has to save the ball's time before it replaces
 * it.
 */
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;
using enum E_DEF_CATCH_TYPE_NEW;

namespace {

/// In metres: the glove is this far to the side of the fielder's running line.
constexpr float kGloveOffset = 0.25f;
/// In metres: a ball that a diving fielder misses is this far from his body, half a metre beyond his glove.
constexpr float kMissedBy = 1.8f;
/// In metres: a fielder stands still to catch a ball off the fence if it comes nearer than this, because a catch on the
/// run would carry him past it.
constexpr float kNoStep = 3.2f;

constexpr bool IsBetween(CatchMotion motion, CatchMotion first, CatchMotion last) {
  return motion >= first && motion <= last;
}

/// Seconds from the start of the motion until the ball is in the glove.
float LeadOf(CatchMotion motion) {
  if (motion == SIDE_SLIDE1) return 0.8f;
  if (IsAnyOf(motion, SIDE_STEP1, SIDE_STEP2, SIDE_SLIDE2)) return 0.7f;
  if (motion == STAND1) return 0.65f;
  if (IsAnyOf(motion, STEP7, STAND4, DIVING1, DIVING2, DIVING3)) return 0.55f;
  if (motion == NORMAL1) return 0.5f;
  if (IsAnyOf(motion, DOUBLE_STEP5, DOUBLE_STEP6, STEP2, STEP3, STEP5, STEP8, STEP9, STAND2, HAND)) return 0.4f;
  if (motion == NORMAL4) return 0.35f;
  if (motion == STEP6 || IsBetween(motion, LINEDRIVE4, LINEDRIVE8)) return 0.2f;
  if (motion == DOUBLE_STEP1) return 0.15f;
  if (IsBetween(motion, LINEDRIVE1, LINEDRIVE3)) return 0.1f;
  // Motions not named above, such as `JUMP` or `BACK_STEP2`, take 0.3. The fence jumps take 0
  // because `EnterFenceJump` has already moved `ReachTime` back to the take-off.
  return IsAnyOf(motion, FENSE_JUMP1, FENSE_JUMP2) ? 0 : 0.3f;
}

/// Whether a catch may end in a celebration instead of a throw.
bool MayCelebrate(CatchMotion motion, DEFENSE_ACTION action) {
  if (runners().GetBaseRunnerCount() > 0 && Info().outCount != 2) return false;
  if (IsBetween(motion, DIVING1, DIVING3)) return action == eDR_DIVING_CATCH_FLY_BALL;
  // `PlaceForHighBounce` also uses these two motions for a bouncing ball, which does not put the
  // batter out by itself.
  if (IsAnyOf(motion, DOUBLE_STEP5, DOUBLE_STEP6)) return action != eDR_RUNNING_CATCH_GROUND_BALL;
  return IsAnyOf(motion, STAND1, STAND2, BACK_STEP1, BACK_STEP2, SLIDING1, FENSE_JUMP1, FENSE_JUMP2);
}

BALL_CATCH_HEIGHT GetBallCatchHeight(float time) {
  using enum BALL_CATCH_HEIGHT;
  float y = matchBall().GetPosition(time).y;
  return y > 2.1f ? TooHigh : y > 1.7f ? High : y > 1 ? Front : y > 0.5f ? Low : Ground;
}

}  // namespace

// Starts the motion early by its lead: with `SIDE_SLIDE1` and a target time of 3.0,
// `MotionStartTime` is 2.2. The end pose of a step uses `way()` as it stands at the call, so a
// shift of the target that should count has to come before.
void DefenseAI::Set_CatchType(CatchMotion motion, float fTargetTime) {
  CatchType = motion;
  MotionStartTime = fTargetTime - LeadOf(motion);
  SetNumber(Param::CatchType, ToInt(motion));

  bool isStep = IsBetween(motion, STEP1, STEP8) || IsBetween(motion, DOUBLE_STEP1, DOUBLE_STEP6);
  bool isDive = IsBetween(motion, DIVING1, DIVING3);
  bool isSnag = motion == HAND || IsBetween(motion, LINEDRIVE1, LINEDRIVE8);
  bool celebrates = MayCelebrate(motion, CurAction);
  if (isStep) {
    bool endsFacingThePlay = IsAnyOf(Is_Forehand_Or_BackHand_Or_Front_Or_Back(way()), Side::Front, Side::ForeHand);
    SetNumber(Param::StepCatchEndType, endsFacingThePlay ? 0 : 1);
  }
  if (!isDive) SetFlag(Param::StepCatch, isStep);
  if (isDive && celebrates) SetNumber(E_PARAMETER_DEFENDER::nCommonDetailType, Random::Int(1, 3));
  SetFlag(Param::SpecialCatchEnd, isSnag || celebrates);
  // This clears the flag for every action but the line-drive miss, so a caller that wants another
  // catch to fail sets the flag after this call.
  SetFlag(Param::CatchFail, CurAction == eDR_CATCH_LINEDRIVE_MISS);
}

void DefenseAI::SetMissMotion(MissMotion motion) {
  missMotion = motion;
  SetNumber(E_PARAMETER_DEFENDER::nCommonDetailType, ToInt(motion));
}

void DefenseAI::StartRunAndCatch_GoFirst() {
  Side side = Is_Forehand_Or_BackHand_Or_Front_Or_Back(way());
  RunMotion turned = IsForehand(way()) ? RunMotion::BackOverForeHand : RunMotion::BackOverBackHand;
  // Only a ball behind him needs a turn. For the other sides the `Side` value is converted
  // straight to a `RunMotion`, so the two enums must keep matching values.
  RunTrigger(side == Side::Back ? turned : RunMotion(side));
}

void DefenseAI::EnterFlyCatch() {
  using enum BALL_CATCH_MOVE_TYPE;
  const float ballTime = ReachTime, distance = Magnitude(way()), arrival = ArrivalTime();
  const float nearlyThere = distance < 2 ? arrival : Calc_ReachTime_WithAccelerate(distance - 2);
  // Once the first test has failed, half a second decides: with a ball time of 4.0, an arrival of
  // 3.2 gives `FullSpeedStop` and one of 3.6 gives `FullSpeed`.
  BallCatchMoveType = ballTime - StartTime - 1 > nearlyThere ? SlowDown
                      : ballTime > arrival + 0.5f            ? FullSpeedStop
                                                             : FullSpeed;
  StartRunAndCatch_GoFirst();
  if (BallCatchMoveType == FullSpeed) {
    Set_CatchType(PlaceForRunningFlyCatch(GetBallCatchHeight(ballTime)), ballTime);
    if (ballTime > AccelTime() && arrival < AccelTime()) ReachTime = arrival;
  } else {
    // With fewer than two outs, a runner on second or third may leave after the catch, so an
    // outfielder lines up his glove and takes `STAND4` instead of a random standing catch.
    bool expectsTagUp = !IsInFielder() && Info().outCount < 2 &&
                        (runners().GetRunner(ePP_RUNNER_2B) || runners().GetRunner(ePP_RUNNER_3B));
    if (expectsTagUp) ShiftTargetLeft(isLeftHand() ? kGloveOffset : -kGloveOffset);
    Set_CatchType(expectsTagUp ? STAND4 : CoinToss() ? STAND1 : STAND2, ballTime);
    ReachTime = arrival;
  }
  QueueWait(1);
  SetFlag(Param::CatchFail, CurAction == eDR_MUF_FLY_BALL);
  MoveAccelerated();
}

// Moves the target as well as choosing the motion, so call it once per catch and before the
// movement is set up.
CatchMotion DefenseAI::PlaceForRunningFlyCatch(BALL_CATCH_HEIGHT height) {
  if (height <= BALL_CATCH_HEIGHT::Low) {
    ShiftTargetLeft(isLeftHand() ? 0.5f : -0.5f);
    return STEP8;
  }
  switch (Is_Forehand_Or_BackHand_Or_Front_Or_Back(way())) {
    case Side::Front:
      return IsForehand(way()) ? STEP6 : STEP7;
    case Side::ForeHand:
      PullTargetBack(0.5f);
      return DOUBLE_STEP5;
    case Side::BackHand:
      PullTargetBack(1);
      return DOUBLE_STEP6;
    default:
      return BACK_STEP2;
  }
}

/// Delays the pitcher and the catcher, who first have to finish the pitch. `DefenseAIManager` has counted on this delay
/// when it chose where they meet the ball; without it, they would be there before a slow ball.
void DefenseAI::ComeOutOfPitch() {
  if (!m_Manager->play().BuntDefense) StartTime += StartDelay(*this);
}

void DefenseAI::EnterGroundCatch() {
  ComeOutOfPitch();
  // `ReachTime` comes in as the ball's time and is swapped for his own arrival.
  // `SetGroudCatchType` needs both to see how long he waits.
  float ballTime = std::exchange(ReachTime, ArrivalTime());
  StartRunAndCatch_GoFirst();
  SetGroudCatchType(ballTime, false);
  if (CurAction == eDR_FUMBLE_TUNNEL) {
    SetFlag(Param::CatchFail, true);
    return MoveStraight();
  }
  QueueWait(1);
  MoveAccelerated();
}

// `EnterFenceRebound` passes true for `bReverseDir`, because a ball off the fence comes from the
// other direction and passes on his opposite side.
void DefenseAI::SetGroudCatchType(float fCatchTime, bool bReverseDir) {
  if (GetBallCatchHeight(fCatchTime) != BALL_CATCH_HEIGHT::Ground) return Set_CatchType(NORMAL4, fCatchTime);
  bool comesToHim = bReverseDir && Magnitude(way()) < kNoStep;
  // He stands still if he has more than half a second to spare: against a ball time of 2.6, an
  // arrival of 2.0 gives `NORMAL1` and one of 2.3 gives a step.
  if (comesToHim || ReachTime < fCatchTime - 0.5f) return Set_CatchType(NORMAL1, fCatchTime);

  bool isForehand = IsForehand(way());
  if (!IsInFielder()) return Set_CatchType(isForehand != bReverseDir ? STEP2 : STEP3, fCatchTime);
  if (IsAnyOf(Is_Forehand_Or_BackHand_Or_Front_Or_Back(way()), Side::Front, Side::Back)) {
    return Set_CatchType(isForehand ? STEP2 : STEP3, fCatchTime);
  }
  Set_CatchType(isForehand ? SIDE_STEP1 : SIDE_STEP2, fCatchTime);
}

/// Aims at the first point where the fielder can pick up the loose ball. The planned point may be wrong, because the
/// plan could only guess where he would be by now.
void DefenseAI::AimAtLooseBall() {
  const BallPhysics& ball = matchBall();
  // The search begins one `HAND` lead from now, so that the motion does not have to start in the
  // past.
  ReachTime = now() + LeadOf(HAND);
  for (TargetPosition = Flat(ball.GetPosition(ReachTime));
       ArrivalTime() > ReachTime && ReachTime < ball.GetLiveTime();) {
    ReachTime += Time::fixedDelta;
    TargetPosition = Flat(ball.GetPosition(ReachTime));
  }
  // If the search ran out of live time, his arrival is the later value and counts. The manager is
  // told the corrected time.
  m_Manager->SetCatchTime(ReachTime = std::max(ReachTime, ArrivalTime()));
}

void DefenseAI::EnterRunningGroundCatch() {
  ResetTriggers();
  bool isChasingLooseBall = CurAction == forced.action;
  AddValue(Flag::ErrorCatch, isChasingLooseBall || CheckCatchFailType(BeforeAction));
  if (isChasingLooseBall) {
    AimAtLooseBall();
    TurnToward(way(), 0.2f);
  } else {
    ComeOutOfPitch();
  }

  const float ballTime = ReachTime;
  if (Info().swing.swingType != SwingType::BuntSwing) {
    // With a ball time of 3.0, an arrival before 2.85 switches to the action in which he waits for
    // the ball. A bunt and a ball picked up after an error skip this switch.
    if (ArrivalTime() < 0.95f * ballTime && !GetValue(Flag::ErrorCatch)) {
      return SetAction(eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL, TargetPosition, ballTime);
    }
    ReachTime = std::max(ArrivalTime(), ballTime);
  }
  SetUpRunningGroundCatch(ballTime);
  MoveAccelerated();
}

// Takes the ball's time as its argument and finds the fielder's own in `ReachTime`. The height at
// the ball's time picks the posture: below 0.4 m a low catch, up to 0.8 m `STEP5`, above that a
// high bounce.
void DefenseAI::SetUpRunningGroundCatch(float fBallReachTime) {
  float height = matchBall().RollAt(fBallReachTime) ? 0 : matchBall().GetPosition(fBallReachTime).y;
  if (height < 0.4f) {
    Set_CatchType(PlaceForLowBall(), ReachTime);
  } else if (height <= 0.8f) {
    PullTargetBack(0.5f);
    Set_CatchType(STEP5, ReachTime);
  } else {
    CatchMotion motion = PlaceForHighBounce();
    // `DOUBLE_STEP5` and `DOUBLE_STEP6` follow the ball and not his arrival. Their lead is 0.4, so
    // with the added 0.2 the motion starts 0.2 seconds before the ball's time.
    Set_CatchType(motion, IsAnyOf(motion, DOUBLE_STEP5, DOUBLE_STEP6) ? fBallReachTime + 0.2f : ReachTime);
  }
  QueueWait(0.2f);
  StartRun(CurAction == eDR_FENCE_PLAY_CATCH || GetValue(Flag::ErrorCatch));
}

CatchMotion DefenseAI::PlaceForLowBall() {
  const Side side = Is_Forehand_Or_BackHand_Or_Front_Or_Back(way());
  const float gloveLeft = isLeftHand() ? kGloveOffset : -kGloveOffset;
  bool isSlowRoller = IsAnyOf(role(), ePP_SS, ePP_3B) && matchBall().GetOrigForce() < Const::Max_Hand_Catch_Force;
  if (GetValue(Flag::ErrorCatch) || (isSlowRoller && side != Side::BackHand)) {
    // The opposite of the glove shift: the ball ends up on the side of his throwing hand.
    ShiftTargetLeft(-gloveLeft);
    return HAND;
  }
  if (IsAnyOf(side, Side::Front, Side::Back)) {
    ShiftTargetLeft(gloveLeft);
    return IsInFielder() ? STEP5 : STEP1;
  }
  if (!IsInFielder()) {
    bool comesOffTheFence = matchBall().CheckFenseImpact(m_Manager->play().CatchTargetTime);
    // A rebound swaps the sides: a forehand ball gives `STEP2`, but `STEP3` if it has hit the
    // fence by the catch time.
    return (side == Side::ForeHand) != comesOffTheFence ? STEP2 : STEP3;
  }
  if (side == Side::ForeHand) {
    PullTargetBack(0.5f);
    return DOUBLE_STEP1;
  }
  bool maySlide = RemainTime() >= LeadOf(SIDE_SLIDE1) && role() != ePP_P;
  static constexpr std::array kBackhandStops{SIDE_SLIDE1, DOUBLE_STEP3, DOUBLE_STEP4};
  // The draw starts at 1 if there is no time for the slide or he is the pitcher, which leaves out
  // `SIDE_SLIDE1`.
  CatchMotion motion = At(kBackhandStops, Random::Int(maySlide ? 0 : 1, 3));
  PullTargetBack(motion == SIDE_SLIDE1 ? -0.3f : motion == DOUBLE_STEP3 ? 0.3f : 0.5f);
  return motion;
}

CatchMotion DefenseAI::PlaceForHighBounce() {
  switch (Is_Forehand_Or_BackHand_Or_Front_Or_Back(way())) {
    case Side::Front:
      ShiftTargetLeft(isLeftHand() ? kGloveOffset : -kGloveOffset);
      return STEP9;
    case Side::Back:
      return BACK_STEP1;
    default:
      return PlaceForRunningFlyCatch(BALL_CATCH_HEIGHT::Front);
  }
}

void DefenseAI::EnterJumpCatch() {
  float ballTime = std::exchange(ReachTime, ArrivalTime());
  StartRunAndCatch_GoFirst();
  Set_CatchType(JUMP, ballTime);
  QueueWait(1);
  MoveAccelerated();
}

void DefenseAI::EnterDivingCatch() {
  Side side = Is_Forehand_Or_BackHand_Or_Front_Or_Back(way());
  if (Magnitude(way()) < 1.25f || IsAnyOf(side, Side::Front, Side::Back)) {
    PullTargetBack(0.35f);
    ShiftTargetLeft(isLeftHand() ? kGloveOffset : -kGloveOffset);
    Set_CatchType(DIVING1, ReachTime);
  } else {
    PullTargetBack(1);
    Set_CatchType(side == Side::ForeHand ? DIVING2 : DIVING3, ReachTime);
  }
  StartRun();
  QueueWait(1);
  MoveAccelerated();
}

Side DefenseAI::GetBallCatchLR(float fTime) const {
  // The fielder faces home plate, so a ball on the first-base side of him is on his left.
  bool isOnHisLeft = matchBall().GetPosition(fTime).x > OrigPosition.x;
  // Forehand is the side of the glove: for a right-hander a ball on his left is forehand, for a
  // left-hander one on his right.
  return isOnHisLeft != isLeftHand() ? Side::ForeHand : Side::BackHand;
}

Side DefenseAI::GetBallCatchLRCenter(float fTime) const {
  return std::abs(matchBall().GetPosition(fTime).x - OrigPosition.x) <= 0.4f ? Side::Front : GetBallCatchLR(fTime);
}

void DefenseAI::EnterLineDriveCatch() {
  TargetPosition = OrigPosition;
  const Side side = GetBallCatchLRCenter(ReachTime);
  const bool isAtHim = side == Side::Front, isForehand = side == Side::ForeHand;
  switch (GetBallCatchHeight(ReachTime)) {
    case BALL_CATCH_HEIGHT::Ground:
      Set_CatchType(isAtHim ? LINEDRIVE7 : isForehand ? LINEDRIVE3 : LINEDRIVE6, ReachTime);
      break;
    case BALL_CATCH_HEIGHT::Low:
    case BALL_CATCH_HEIGHT::Front:
      Set_CatchType(GetBallCatchLR(ReachTime) == Side::ForeHand ? LINEDRIVE2 : LINEDRIVE5, ReachTime);
      break;
    default:
      Set_CatchType(isAtHim ? LINEDRIVE8 : isForehand ? LINEDRIVE1 : LINEDRIVE4, ReachTime);
  }
  if (CurAction != eDR_CATCH_LINEDRIVE_MISS) QueueWait(0.2f);
}

void DefenseAI::EnterDivingMiss() {
  TargetPosition = Flat(matchBall().GetPosition(ReachTime));
  // Pulled back before the side is judged, because `way()` follows the target.
  PullTargetBack(kMissedBy);
  Side side = Is_Forehand_Or_BackHand_Or_Front_Or_Back(way());
  Set_CatchType(side == Side::BackHand ? DIVING3 : side == Side::ForeHand ? DIVING2 : SLIDING1, ReachTime);
  SetMissMotion(side == Side::BackHand   ? MissMotion::DiveBackHand
                : side == Side::ForeHand ? MissMotion::DiveForeHand
                                         : MissMotion::Slide);
  StartRun();
  SetFlag(Param::CatchFail, true);
  MoveStraight();
}

void DefenseAI::EnterJumpMiss() {
  TargetPosition = Flat(matchBall().GetPosition(ReachTime));
  CatchType = none;
  StartRun();
  MotionStartTime = ReachTime - 0.65f;
  ReachTime = ArrivalTime();
  float distance = Magnitude(way());
  if (distance > 1 && MotionStartTime < Calc_ReachTime_WithAccelerate(distance - 1)) {
    // The fielder cannot get under the ball in time, and leaps from where he is by then.
    SetMissMotion(IsForehand(way()) ? MissMotion::JumpForeHand : MissMotion::JumpBackHand);
    // The run ends 0.2 seconds after the leap begins, and the target is cut back to what he can
    // cover by then.
    ReachTime = MotionStartTime + 0.2f;
    AimAtReachablePoint();
  } else {
    SetMissMotion(MissMotion::Jump);
  }
  MoveAccelerated();
}

void DefenseAI::EnterRunningMiss() {
  TargetPosition = Flat(matchBall().GetPosition(ReachTime));
  AimAtReachablePoint();
  SetMissMotion(IsForehand(way()) ? MissMotion::RunForeHand : MissMotion::RunBackHand);
  StartRunAndStop();
  MoveAccelerated();
}
