/*
 * Carries a throw from one fielder to another and times the catch at the other end. The thrower
 * stores his release values, turns to the target, starts the motion at `ReachTime` and passes the
 * ball to the manager with those values. The receiver works out from the ball's flight when and
 * where the glove meets it, and counts back to `MotionStartTime`; `UpdateThrowCatch` then waits
 * for the catch to fall due. Both sides share the manager's play state, such as the thrower, the
 * start of the throw and the planned catch time, so these must be up to date before a receiver
 * enters his catch.
 */
#include "match/actors/AIRotator.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"
#include "match/presentation/audio/GameSound.h"

using namespace Fielding;
using DefenseAIUtility::IsToss;
using enum E_DEF_THROW_TYPE_NEW;
using enum E_DEF_BASE_CATCH_TYPE_NEW;
using BaseCatch = E_DEF_BASE_CATCH_TYPE_NEW;

namespace {

constexpr bool IsSideOn(ThrowMotion motion) {
  return IsAnyOf(motion, THROW_TOSS2, THROW_TOSS4, THROW_TOSS5, THROW_TOSS6);
}
// `EnterThrow` turns the thrower away from his target for these motions.
constexpr bool StartsBackTurned(ThrowMotion motion) {
  return IsAnyOf(motion, THROW_SIDESTEP1, THROW_STANDUP2, THROW_TURN1);
}
/// True if the motion itself turns the thrower to his target.
constexpr bool TurnsByItself(ThrowMotion motion) {
  return IsAnyOf(motion, THROW_SIDESTEP3, THROW_TOSS8, THROW_TOSS9, THROW_TURN3, THROW_TURN4, THROW_STANDUP1);
}

/// Seconds that the thrower takes to turn to his target.
float TurnTimeOf(ThrowMotion motion) {
  // Compares by position in the enum, so a motion inserted between these two also gets the short
  // turn.
  if (motion >= THROW_NORMAL1 && motion <= THROW_HALFSTEP5) return 0.25f;
  if (IsAnyOf(motion, THROW_SIDESTEP1, THROW_STANDUP2)) return 1;
  return motion == THROW_DOUBLESTEP1 ? 0.8f : 0.5f;
}

// Picks by distance in metres, and the tests run from far to near. At 35 m a batted ball gets one
// of the long one-step throws and other balls get `THROW_ONESTEP2`. From 10 to 20 m a batted ball
// is left to chance, unless the throw is going to sail high.
ThrowMotion InfieldThrowMotion(float distance, bool isBatted, bool isToFirst, bool sailsHigh) {
  if (distance > 40 || (distance > 30 && isBatted)) return isToFirst ? THROW_ONESTEP4 : THROW_ONESTEP4_2;
  if (distance > 30) return THROW_ONESTEP2;
  if (distance > 20) return !isBatted || CoinToss() ? THROW_ONESTEP2 : THROW_HALFSTEP3;
  if (distance <= 10) return THROW_HALFSTEP4;
  if (!isBatted || sailsHigh) return THROW_HALFSTEP3;
  return CoinToss() ? THROW_ONESTEP1 : THROW_HALFSTEP2;
}

/// What the runner who comes to a base means for the fielder there; `CloseForce` is a force play in which every moment
/// counts.
enum class Threat { None, Tag, Force, CloseForce };

// `height` is that of the arriving ball, and each test may assume that the ones above it failed.
// Above 1 m a tag makes no difference; at 1 m or less it decides alone. A ball at 0.3 m on an
// ordinary force gives `BASECATCH_7` at first base but `BASECATCH_13` at the others.
BaseCatch BaseCatchFor(float height, Threat threat, Base base) {
  if (height > 2) return BASECATCH_8;
  if (height > 1) return threat == Threat::CloseForce ? BASECATCH_5 : BASECATCH_2;
  if (threat == Threat::Tag) return BASECATCH_14;
  if (height > 0.5f) return threat == Threat::CloseForce ? BASECATCH_3 : BASECATCH_12;
  bool digsItOut = threat == Threat::CloseForce || (threat == Threat::Force && base == Base::Base1);
  return digsItOut ? BASECATCH_7 : BASECATCH_13;
}

/// For a catch that is not at a base: the seconds from the start of the motion until the ball is in the glove.
constexpr float kCatchLead = 0.3f, kLowCatchLead = 0.5f;

struct BaseCatchTiming {
  BaseCatch motion;
  /// How many metres in front of the base the glove meets the ball.
  float reach;
  /// The motion starts `lead` seconds before the ball is `cue` metres from the base.
  float cue, lead;
};

// `TimeCatchOnBase` uses the row it finds at once, so a motion that `BaseCatchFor` can return
// needs a row here. For `BASECATCH_7` the glove meets the ball 1.5 m in front of the base, and the
// motion starts 0.4 s before the ball is 2.5 m away from it.
constexpr BaseCatchTiming kBaseCatchTimings[] = {
    {BASECATCH_2, 0.8f, 0.8f, 0.4f},  {BASECATCH_3, 1.5f, 1.5f, 0.5f},  {BASECATCH_4, 1.5f, 1.5f, 0.5f},
    {BASECATCH_5, 1.5f, 1.5f, 0.5f},  {BASECATCH_7, 1.5f, 2.5f, 0.4f},  {BASECATCH_8, 0, 0, 0.5f},
    {BASECATCH_11, 0.2f, 0.2f, 0.5f}, {BASECATCH_12, 0.2f, 0.2f, 0.3f}, {BASECATCH_13, 0.5f, 0.5f, 0.5f},
    {BASECATCH_14, 1, 1, 0.2f},
};

}  // namespace

void DefenseAI::SetupThrow(float fAngle, float fSpeed, THROW_ERROR_TYPE Error) { release = {fAngle, fSpeed, Error}; }

void DefenseAI::EnterThrow() {
  Game().ballMgr.SetParent(FastThrowMotion == THROW_JUGGLE1 ? m_Player->playerGlove : m_Player->playerThrowHand);
  // Holds the type at zero during the turn; `DoInstantThrow` sets the real one.
  SetNumber(Param::ThrowType, 0);

  Vec3 toTarget = Flat(TargetPosition - Position());
  if (IsSideOn(FastThrowMotion)) {
    // The thrower flips the ball sideways, so he turns one shoulder to the target: the one for which he has to turn
    // less.
    Vec3 sideOn = PhysicsUtil::RotateVectorToAngle(toTarget, 90);
    TurnToward(glm::dot(facing(), sideOn) >= 0 ? sideOn : -sideOn, 0.5f);
  } else if (!TurnsByItself(FastThrowMotion)) {
    Rotator->SetRotateThrow(StartsBackTurned(FastThrowMotion) ? -toTarget : toTarget, TurnTimeOf(FastThrowMotion),
                            isLeftHand());
  }
}

// Turns the fielder early, while he still gathers the ball. Motions that start side-on or
// back-turned, or that turn him themselves, are left out, because facing the target would be the
// wrong stance for them.
void DefenseAI::GatherForThrow(float seconds) {
  bool facesTarget =
      !IsSideOn(FastThrowMotion) && !StartsBackTurned(FastThrowMotion) && !TurnsByItself(FastThrowMotion);
  if (throwStep.ThrowAction == eDR_THROW_BALL && facesTarget)
    TurnToward(throwStep.ThrowTargetPos - FootPosition(), seconds);
}

void DefenseAI::UpdateThrow() {
  // `ReachTime` ends the turn before a throw as well as the step after it, so one test serves both
  // actions.
  if (now() < ReachTime) return;
  if (CurAction == eDR_THROW_BALL && FirstTime(Flag::Throw)) DoInstantThrow();
  if (CurAction != eDR_THROW_BALL_DELAY_STEP) return;
  // During the throw `ActionBase` stands for the base thrown to; it goes back to the fielder's own
  // base before the new action begins.
  if (IsRealBase(MyBase)) ActionBase = MyBase;
  SetAction(IsRealBase(MyBase) ? eDR_BASE_ROAMING : eDR_JUST_LOOK_THE_BALL);
}

void DefenseAI::DoInstantThrow() {
  if (release.ThrowError != THROW_ERROR_TYPE::None) ShowErrorMark();
  // A motion chosen in advance wins; otherwise the distance decides now.
  SetNumber(Param::ThrowType, ToInt(FastThrowMotion != None ? FastThrowMotion : Decide_Throw_Motion()));
  FireAlone(Trigger::StartThrow);
  SetHeadLook(false);
}

ThrowMotion DefenseAI::Decide_Throw_Motion() const {
  float distance = Distance(Position(), TargetPosition);
  // Players outside the infield choose by distance alone: 50 m gives `THROW_ONESTEP4_2` and 70 m
  // gives `THROW_ONESTEP5`.
  if (!IsInFielder()) return distance > 60 ? THROW_ONESTEP5 : distance > 45 ? THROW_ONESTEP4_2 : THROW_ONESTEP3;
  bool isToFirst = ActionBase == Base::Base1 && MyBase != Base::Relay && !m_Manager->SIMULATION_TIME_BASE();
  return InfieldThrowMotion(distance, m_Manager->play().judged.m_CatchType_ForJudge == BALL_CATCH_TYPE::Hitball,
                            isToFirst, release.ThrowError == THROW_ERROR_TYPE::High);
}

void DefenseAI::ThrowBall(float fForceTimeDiff) {
  if (!m_Player->playerObject) return;
  Ref<DefenseAI> receiver = m_Manager->GetDefensePlayer(m_Manager->play().ThrowTargetPlayer);
  // With nobody to throw to, he leaves the throw and waits with the ball where he stands.
  if (!receiver) {
    Fire(Trigger::Wait);
    return SetAction(eDR_CATCH_BALL_DELAY_WAIT, Position(), now());
  }
  Game().gameSound.PlaySound(EffectSoundType::DefenseThrow);

  // Stands in for the release point if the player has no throwing hand object.
  Vec3 start = Position() + kAxisUp * 1.8f;
  if (m_Player->playerThrowHand) {
    start = m_Player->playerThrowHand->position();
    start.y = ReleaseHeight(start.y);
  }
  // A cut-off man has no base to aim at, so the throw goes to where he stands now.
  Vec3 aim = IsCutOff(ActionBase) ? receiver->FootPosition() : TargetPosition;
  // The direction is flat because the angle supplies the rise. Speed times mass makes the value an
  // impulse.
  m_Manager->ThrowBall(start, Flat(aim - start), release.m_fThrowAngle, release.m_fThrowSpeed * PhysicsUtil::cfBallMass,
                       release.ThrowError, role(), fForceTimeDiff);
}

float DefenseAI::ReleaseHeight(float handHeight) const {
  if (IsAnyOf(FastThrowMotion, THROW_TOSS10, THROW_TOSS11)) return 1.6f;
  if (!m_Manager->SIMULATION_TIME_BASE()) return handHeight;
  // A planned time decides here when the ball is thrown, not the motion. The hand may be anywhere at that time, so a
  // fixed height is used.
  if (IsToss(FastThrowMotion) || FastThrowMotion == THROW_HAND1) return 1.6f;
  return IsAnyOf(FastThrowMotion, THROW_KNEE1, THROW_KNEE2) ? 1 : 2.1f;
}

void DefenseAI::StartThrowDelayAction() {
  // The check keeps a late call from replacing an action that has already followed the throw. The
  // step goes 2 m ahead within 1.5 s, after which `UpdateThrow` picks what comes next.
  if (CurAction == eDR_THROW_BALL) SetAction(eDR_THROW_BALL_DELAY_STEP, Position() + facing() * 2.f, now() + 1.5f);
}

void DefenseAI::EnterCatchThrow() {
  CatchType = CatchMotion::none;
  // Runs first, because both versions set the target, the catch type and `MotionStartTime`, which
  // the branches below read or correct.
  OnBaseCatch && !IsCutOff(ActionBase) ? TimeCatchOnBase() : TimeCatchInTheOpen();

  if (IsAnyOf(BeforeAction, eDR_NONE, eDR_ON_BASE)) {
    SetFlag(Param::FastBaseCatch, false);
    // He already stands at the base, so `Stop` is marked as done; `UpdateThrowCatch` would
    // otherwise turn him to the thrower a second time.
    AddValue(Flag::Stop);
    if (m_Manager->play().Situation == DEFENSE_SITUATION::In_Play) {
      FaceThrower();
      Fire(Trigger::WaitBaseCatch);
    }
  } else if (IsAnyOf(BeforeAction, eDR_BASE_FAST_COVER_WITHOUT_DELAY, eDR_BASE_REACHING, eDR_BASE_REACH_END)) {
    SetFlag(Param::FastBaseCatch, false);
    if (MotionStartTime <= BaseReachTime) {
      // The receiver gets to the base together with the ball, and has no time to stretch for it.
      MotionStartTime = m_Manager->play().CatchTargetTime - 0.1f;
      // Changes the motions with a long reach into ones that meet the ball close to the base.
      if (IsAnyOf(baseCatchType, BASECATCH_2, BASECATCH_3, BASECATCH_5)) SetBaseCatchType(BASECATCH_12);
      if (baseCatchType == BASECATCH_7) SetBaseCatchType(BASECATCH_13);
    }
    // He may have reached the base before this action began. The larger value then gives a move
    // without duration instead of one that runs back in time.
    SetMove(DefenseMove::Straight(StartTime, std::max(BaseReachTime, StartTime), OrigPosition, TargetPosition));
  }
  PushNextAction(eDR_CATCH_BALL_DELAY_WAIT, Vec3{0}, ReachTime + 1);
}

void DefenseAI::TimeCatchOnBase() {
  const BallPhysics& ball = matchBall();
  const float flightLeft = ReachTime - StartTime;
  TargetPosition = BasePos(ActionBase);

  Threat threat = Threat::None;
  Ref<PlayerAIAttack> runner = m_Manager->GetBaseAheadRunner(ActionBase);
  // With less than half a second of flight left, the runner is ignored and the threat stays
  // `None`.
  if (runner && !runner->play().isOut && !runner->play().isBaseReach && flightLeft >= 0.5f) {
    float margin = ActionBase == Base::Base1 ? Const::Base1_Tough_Catch_Margin : Const::Base_Tough_Catch_Margin;
    // Compares how long after the ball the runner arrives. With 2 s left for him and 1.8 s for the
    // ball, the gap is 0.2 s. A runner who beats the ball gives a negative gap, which is close for
    // any positive margin.
    bool isClose = runner->RemainTime() - flightLeft < margin;
    // A runner who is not forced has to be tagged, however close the play is.
    threat = !runner->isBaseCatchOutState() ? Threat::Tag : isClose ? Threat::CloseForce : Threat::Force;
  }
  Ref<DefenseAI> thrower = m_Manager->GetDefensePlayer(m_Manager->play().ThrowPlayer);
  float height = ball.GetPosition(ball.GetActionTime() + flightLeft).y;
  // A tossed ball gets one fixed motion, whatever its height and the runner.
  SetBaseCatchType(thrower && IsToss(thrower->task().FastThrowMotion) ? BASECATCH_2
                                                                      : BaseCatchFor(height, threat, ActionBase));

  const auto& timing = *std::ranges::find(kBaseCatchTimings, baseCatchType, &BaseCatchTiming::motion);
  float length = GroundDistance(ball.GetStartPos(), TargetPosition);
  // The catch happens short of the base by the reach of the motion. On a 30 m throw with
  // `BASECATCH_7`, it is timed for 28.5 m of flight, while the motion starts 0.4 s before the ball
  // has flown 27.5 m.
  m_Manager->SetCatchTime(m_Manager->play().ThrowStartTime + ball.GetZPosTime(length - timing.reach));
  MotionStartTime = m_Manager->play().ThrowStartTime + ball.GetZPosTime(length - timing.cue) - timing.lead;
}

// For a receiver who is not on a base: he stays where he is, and the ball is met 0.2 m in front of
// him.
void DefenseAI::TimeCatchInTheOpen() {
  const BallPhysics& ball = matchBall();
  TargetPosition = OrigPosition;
  MyBase = ActionBase;
  float flightTime = ball.GetZPosTime(GroundDistance(ball.GetStartPos(), OrigPosition) - 0.2f);
  m_Manager->SetCatchTime(m_Manager->play().ThrowStartTime + flightTime);
  bool isLow = ball.GetPosition(flightTime).y <= 1;
  SetBaseCatchType(isLow ? BASECATCH_13 : IsCutOff(ActionBase) ? CATCH_RELAY : BASECATCH_12);
  // A ball at 1 m or lower needs more time to get down to. For a catch at 20 the motion starts at
  // 19.5 instead of 19.7.
  MotionStartTime = m_Manager->play().CatchTargetTime - (isLow ? kLowCatchLead : kCatchLead);
}

void DefenseAI::SetBaseCatchType(BaseCatch motion) {
  baseCatchType = motion;
  SetNumber(Param::BaseCatchType, ToInt(motion));
}

void DefenseAI::FaceThrower() {
  if (Ref<DefenseAI> thrower = m_Manager->GetDefensePlayer(m_Manager->play().ThrowPlayer)) {
    TurnToward(thrower->FootPosition() - TargetPosition, 0.25f);
  }
}

void DefenseAI::EnterWideThrowCatch() {
  Vec3 arrival = Flat(matchBall().GetPosition(ReachTime - StartTime));
  MotionStartTime = ReachTime - 0.4f;
  // Aims for just part of the way, as `ReachForWideThrow` later replaces this move and covers the
  // rest. With a start at 10 and the catch at 12, the motion begins at 11.6, so the target lies 80
  // percent of the way to the arrival point.
  TargetPosition = Lerp(OrigPosition, arrival, InverseLerp(StartTime, ReachTime, MotionStartTime));
  MoveStraight();
  using enum E_DEF_RUN_CATCH_THROW_TYPE;
  // Read after the target is set, since the side follows from the way he is about to run.
  bool isForehand = IsForehand(way());
  SetNumber(Param::RunCatchThrowType, ToInt(isForehand ? RUN_CATCH_THROW_FOREHAND2 : RUN_CATCH_THROW_BACKHAND2));
  RunTrigger(isForehand ? RunMotion::SideStepForeHand : RunMotion::SideStepBackHand);
}

void DefenseAI::ReachForWideThrow() {
  // In metres: how far the receiver reaches out with his glove.
  constexpr float kArm = 0.6f;
  const BallPhysics& ball = matchBall();
  Vec3 feet = FootPosition(), arrival = Flat(ball.GetPosition(ball.GetActionTime() + ReachTime - now()));
  // His arm covers the last 0.6 m: an arrival point 2 m away needs 1.4 m of running, and one
  // within reach needs none.
  float run = std::max(Distance(feet, arrival) - kArm, 0.f);
  // Starts from where he is now, so the switch from the earlier move causes no jump.
  SetMove(DefenseMove::Straight(now(), ReachTime, feet, MoveTowards(feet, arrival, run)));
}

void DefenseAI::EnterHighThrowCatch() {
  MyBase = ActionBase;
  // Lies 0.3 m beyond the base, on the line of the throw. He moves there during the jump, which
  // `UpdateThrowCatch` starts.
  TargetPosition = ExtendVector(matchBall().GetStartPos(), BasePos(MyBase), 0.3f);
  Set_CatchType(CatchMotion::JUMP, ReachTime);
}

void DefenseAI::EnterRunCatchThrow() {
  MotionStartTime = ReachTime - 0.26f;
  RunTrigger(RunMotion::RunningOn);
  m_Player->parameter->ResetParameterTRIGGER(Trigger::StopRun);
  MoveStraight();
  AddValue(Flag::RunThrowCatch);
  // Has to follow `RunTrigger`, which sets the blend to its maximum.
  SetRunBlend(CalcRunBlendValue());
}

void DefenseAI::UpdateThrowCatch() {
  switch (CurAction) {
    case eDR_CATCH_THROW_BALL:
      if (IsCatchDue()) {
        BodyRotation_BallOrCatcher();
        FireAlone(Trigger::StartBaseCatch);
      } else if (now() > BaseReachTime && !GetValue(Flag::Catch) && FirstTime(Flag::Stop)) {
        // Reached once he is at the base with the catch not yet due: he turns to the thrower and
        // waits.
        FaceThrower();
        if (m_Manager->play().Situation == DEFENSE_SITUATION::In_Play) Fire(Trigger::WaitBaseCatch);
      }
      break;
    case eDR_MOVE_CATCH_THROW_ERROR_BALL:
      if (!IsCatchDue(0.1f)) break;
      Game().gameInterface.OnShowQuestionError(m_Player);
      BodyRotation_TargetPos();
      ReachForWideThrow();
      FireAlone(Trigger::RunCatchThrow);
      break;
    case eDR_JUMP_CATCH_THROW_ERROR_BALL:
      if (!IsCatchDue()) break;
      Game().gameInterface.OnShowQuestionError(m_Player);
      SetMove(DefenseMove::Straight(now(), ReachTime, FootPosition(), TargetPosition));
      FireAlone(Trigger::StartCatch);
      break;
    case eDR_RUN_CATCH_THROW_BALL: {
      if (!IsCatchDue()) break;
      // Points against the flight of the ball, taken over its first second, and so back to where
      // it came from.
      Vec3 towardThrower = matchBall().GetStartPos() - matchBall().GetPosition(1);
      bool isAhead = Is_Forehand_Or_BackHand_Or_Front_Or_Back(towardThrower) == Side::Front;
      // The type is 1 for a ball from ahead, 2 for the forehand side and 3 for the backhand side.
      // A ball from behind also falls into 2 or 3, by the side on which it lies.
      SetNumber(Param::RunCatchThrowType, isAhead ? 1 : IsForehand(towardThrower) ? 2 : 3);
      FireAlone(Trigger::RunCatchThrow);
      break;
    }
    default:
      break;
  }
}
