#include "match/camera/GameCamera.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"
#include "match/fielding/ThrowCalculator.h"
#include "match/presentation/audio/CommentaryManager.h"

using namespace Fielding;
using DefenseAIUtility::IsToss;
using enum E_DEF_THROW_TYPE_NEW;

namespace {

/// In metres: a fielder with the ball who is this near to a base steps on the base himself.
constexpr float kStepDistance = 2;
/// In seconds: a receiver who is still running turns to the ball this long before it arrives.
constexpr float kReceiveTime = 0.8f;

/// The share of a fielder's full throwing speed that he reaches with this motion.
float PowerOf(ThrowMotion motion) {
  if (IsAnyOf(motion, THROW_BACKSIDE1, THROW_BACKSIDE2, THROW_SIDESTEP1, THROW_SIDESTEP3, THROW_TURN1, THROW_HAND1)) {
    return Tuning(Figure::Side_Throw_Speed);
  }
  if (IsAnyOf(motion, THROW_TURN3, THROW_TURN4)) return Tuning(Figure::Turn_Throw_Speed);
  if (IsAnyOf(motion, THROW_KNEE1, THROW_KNEE2, THROW_STANDUP1)) return Tuning(Figure::Knee_Throw_Speed);
  return motion == THROW_BASEJUMP1 ? Tuning(Figure::BaseJump_Throw_Speed) : 1;
}

/// By how many seconds the throwing motion may start before the catching motion has ended.
float HeadStartOf(ThrowMotion motion, bool isClockDriven) {
  if (isClockDriven) return Const::Normal_Throw_Delay_Diff;
  if (IsToss(motion)) return 0;
  bool isQuick = IsAnyOf(motion, THROW_SIDESTEP1, THROW_SIDESTEP3, THROW_TURN1, THROW_TURN3, THROW_HAND1,
                         THROW_STANDUP1, THROW_STANDUP2, THROW_BASEJUMP1);
  return isQuick ? Const::Fast_Throw_Delay_Diff : Const::Normal_Throw_Delay_Diff;
}

float ActionTimeOf(ThrowMotion motion) {
  if (IsToss(motion)) return Const::Toss_Action_Time;
  if (IsAnyOf(motion, THROW_HALFSTEP5, THROW_TOSS11)) return Const::Fast_Throw_Action_Time;
  return motion == THROW_DOUBLESTEP1 ? Const::Long_Dist_Throw_Action_Time : Const::Normal_Throw_Action_Time;
}

/// True if the fielder has no ball left to throw, because he has tossed it back to the pitcher after the play.
bool HasGivenBallBack(const DefenseAIManager& planner, const DefenseAI& holder) {
  return planner.play().BallCatchDone && !planner.SIMULATION_TIME_BASE() &&
         !Game().ballMgr.ballObject->IsUnder(*holder.m_Player->playerObject);
}

/// The base that the user has pressed, or else the planner's choice; `None` if the ball is already there.
Base ChooseBase(DefenseAIManager& planner, const DefenseAI& holder, Base pressed) {
  Base base = pressed == Base::None ? planner.DecideThrowTarget(false) : pressed;
  const FieldingTask& task = holder.task();
  if (base != task.ActionBase || base == Base::Relay) return base;
  bool isRunnerComing = static_cast<bool>(planner.GetBaseAheadRunner(base));
  if (pressed == Base::None) return isRunnerComing ? base : Base::None;
  return !task.OnBaseCatch || (task.CurAction == eDR_CATCH_BALL_DELAY_WAIT && isRunnerComing) ? base : Base::None;
}

/// Chooses where an outfielder throws to get the ball to `base`: to the relay man if the base is too far for him.
/// Returns `None` if he is to throw to the relay man, but is already in the infield and close to him.
Base ThrowFromOutfield(DefenseAIManager& planner, DefenseAI& holder, Base base) {
  const Vec3 from = holder.FootPosition();
  Ref<DefenseAI> relay = planner.GetDefensePlayer(planner.FindRelayPlayer(eDR_RELAY));
  if (IsRealBase(base) && relay && GroundDistance(from, BasePos(base)) > holder.directThrowLimit()) {
    holder.SetActionBase(base);
    base = Base::Relay;
  } else if (base == Base::Relay && relay && !IsBeyondInfield(from) &&
             GroundDistance(from, relay->FootPosition()) < Const::To_Realy_Throw_Min_Dist) {
    return Base::None;
  }
  if (base == Base::Relay && holder.task().ActionBase == Base::BaseH &&
      planner.FindRelayPlayer(eDR_HOME_CUT_MAN) != ePP_NONE) {
    holder.SetActionBase(Base::CutMan);
    return Base::CutMan;
  }
  return base;
}

Role ReceiverAt(const DefenseAIManager& planner, const DefenseAI& holder, Base base) {
  if (IsRealBase(base)) return planner.FindBasePlayer(base);
  if (base == Base::Relay && !holder.IsInFielder()) return planner.FindRelayPlayer(eDR_RELAY);
  return base == Base::CutMan || holder.task().MyBase == Base::Relay ? planner.FindRelayPlayer(eDR_HOME_CUT_MAN)
                                                                     : ePP_NONE;
}

/// Lets the fielder with the ball run to the base himself if he gets there before the teammate who covers it; false if
/// he has to throw.
bool TakesItHimself(DefenseAIManager& planner, const DefenseAI& holder, const DefenseAI& cover, Base base) {
  const float delay = holder.task().CurAction == eDR_CATCH_BALL_DELAY_WAIT
                          ? 0
                          : Const::Base_Self_Cover_Delay + planner.CatchMotionLeft(holder);
  const float distance = GroundDistance(holder.FootPosition(), BasePos(base));
  const float ownTime = delay + distance / holder.DefenseRunSpeed();
  const float coverTime = GroundDistance(cover.FootPosition(), BasePos(base)) / cover.DefenseRunSpeed();
  if (distance >= kStepDistance && ownTime + Const::Base_Self_Cover_Check_Margin >= coverTime) return false;

  Ref<PlayerAIAttack> runner = planner.GetBaseAheadRunner(base);
  planner.Order(RunToBaseOrder{.playerRole = holder.role(),
                               .playerPos = holder.Position(),
                               .TargetBase = base,
                               .fTargetTime = planner.clock().CurTime + ownTime,
                               .fDelay = delay,
                               .GiveUpPlayer = cover.role(),
                               .RunAndTag = runner && !runner->isBaseCatchOutState()});
  return true;
}

/// When the fielder with the ball can start his throwing motion.
float ReadyTime(const DefenseAIManager& planner, const DefenseAI& holder) {
  const float now = planner.clock().CurTime, caught = holder.task().HitCatchDelayTime;
  if (planner.SIMULATION_TIME_BASE()) return caught > now ? caught : now + Const::Default_Throw_Delay;
  if (planner.play().CatchType == BALL_CATCH_TYPE::PitcherThrowBall) return std::max(caught, now);
  float left = planner.CatchMotionLeft(holder);
  return now + (left > 0 ? left : Const::Default_Throw_Delay);
}

DefenseAIUtility::Throw ShapeThrow(const DefenseAI& holder, const DefenseAI& receiver, Vec3 target) {
  const ThrowMotion motion = holder.task().FastThrowMotion;
  auto flight = DefenseAIUtility::CalculateThrow(holder, receiver, target, holder.fThrowSpeed() * PowerOf(motion),
                                                 Const::Default_Throw_Height);
  if (IsToss(motion) || IsAnyOf(motion, THROW_EASY, THROW_EASY2)) {
    float distance = GroundDistance(holder.FootPosition(), flight.vTargetPos);
    flight.fTime = IsToss(motion) ? DefenseAIUtility::TossTime(distance) : Const::Easy_Throw_Ball_Reach_Time;
    // An underhand toss is caught about a metre higher than it was released.
    PhysicsUtil::CalcDegreeAndVel_ByTime(IsToss(motion) && motion != THROW_TOSS10 ? 1 : 0, distance, flight.fTime,
                                         flight.fThrowSpeed, flight.fTargetAngle);
  }
  return flight;
}

/// Throws to where a receiver who is still running to his base can meet the ball; false if there is no such place.
bool ThrowToMovingReceiver(DefenseAIManager& planner, ThrowOrder order, float start) {
  Ref<PlayerAIAttack> runner = planner.GetBaseAheadRunner(order.targetBase);
  auto lead = planner.CalculateMoveThrow(order.throwPlayerRole, order.throwTargetRole, order.targetPosition, start,
                                         runner.get());
  if (!lead) return false;
  order.targetPosition = lead->vTargetPos;
  order.fThrowStartTime = start - planner.clock().CurTime;
  order.fThrowTargetTime = lead->fTime;
  order.fThrowAngle = lead->Angle;
  order.fThrowSpeed = lead->Speed;
  order.MoveCatchType = !runner || runner->isBaseCatchOutState() ? MOVE_CATCH_TYPE::Step : MOVE_CATCH_TYPE::Tag;
  planner.Order(order);
  return true;
}

void PlanThrow(DefenseAIManager& planner, DefenseAI& holder, const DefenseAI& receiver, Base base) {
  const Vec3 target = IsRealBase(base) ? BasePos(base)
                      : receiver.GetValue(Flag::Stop) || receiver.task().CurAction != eDR_RELAY
                          ? receiver.FootPosition()
                          : receiver.task().TargetPosition;
  float start = ReadyTime(planner, holder);
  const ThrowMotion motion = Match::ThrowCalculator::Decide_Throw_Motion_New(holder, base, target, start);
  holder.SetThrowMotion(motion);
  const DefenseAIUtility::Throw flight = ShapeThrow(holder, receiver, target);
  start -= HeadStartOf(motion, planner.SIMULATION_TIME_BASE());

  ThrowOrder order{.throwPlayerRole = holder.role(),
                   .throwTargetRole = receiver.role(),
                   .targetBase = base,
                   .targetPosition = flight.vTargetPos,
                   .fThrowAngle = flight.fTargetAngle,
                   .fThrowSpeed = flight.fThrowSpeed,
                   .bOpenBaseCatch = flight.OpenBaseCatch};
  // If the ball would arrive before the receiver, it is thrown to meet him on his way, or the thrower waits.
  if (float inStep = flight.beforeDelay - flight.fTime - ActionTimeOf(motion); inStep >= start) {
    if (!planner.SIMULATION_TIME_BASE() && ThrowToMovingReceiver(planner, order, start)) return;
    start = inStep;
  }
  order.fThrowStartTime = start - planner.clock().CurTime;

  bool mayErr = planner.CheckThrowErrorPossible(holder, base, flight.OpenBaseCatch);
  THROW_ERROR_TYPE error = mayErr ? planner.DrawThrowError(holder) : THROW_ERROR_TYPE::None;
  error == THROW_ERROR_TYPE::None ? planner.Order(order) : planner.MakeDefenseSenario_ThrowError(error, order);
}

void ShowThrow() {
  if (Game().GetGameState() == Match::StateType::Control) {
    Ref<PlayerAIAttack> batter = runners().GetRunner(ePP_BATTER);
    Game().gameCamera.CheckDefenderCamera(batter && batter->play().targetBase > 1);
  }
  Game().gameCamera.SetTarget(Game().ballMgr.ballObject, true);
  Game().commentaryMgr.PlayCommentary(CommentatorSoundType::DefenderThrow);
}

/// Tells a fielder that the ball was thrown. After a throw from the outfield, fielders without a job in the play only
/// watch.
void TellOfThrow(DefenseAI& other, const DefenseAI& thrower) {
  other.Event_BallThrow();
  bool isOutOfThePlay = !other.IsInFielder() || IsAnyOf(other.task().CurAction, eDR_RELAY, eDR_HOME_CUT_MAN);
  if (!thrower.IsInFielder() && &other != &thrower && isOutOfThePlay) other.SetAction(eDR_JUST_LOOK_THE_BALL);
}

/// Tells a runner that a throw is on its way to his base, so that he hurries or slides.
void WarnRunner(PlayerAIAttack& runner, Base base, float flightTime) {
  runner.IsCompete(flightTime);
  runners().SetLimitBaseRun(runner.role(), ToInt(base));
  const E_RUN_STATE state = runner.runState();
  // Runners run through first base, and through home if they are forced there. Otherwise they slide.
  bool runsThrough = state == E_RUN_STATE::RunTo1B || (runner.play().isForce && base == Base::BaseH);
  bool isThere = runner.GetActionStatus() == AttackStatus::reach &&
                 (base == Base::BaseH || IsAnyOf(state, RunningTo(base), StandingOn(base), ReturningTo(base)));
  if (!runsThrough && !isThere && !runner.GetFlag(E_PARAMETER_ATTACKER::bMoveComplete)) {
    runner.SetThrowBaseReachMotion();
  }
}

void AwaitThrow(DefenseAI& receiver, THROW_ERROR_TYPE error, float arrival) {
  DEFENSE_ACTION action = error == THROW_ERROR_TYPE::LeftRight ? eDR_MOVE_CATCH_THROW_ERROR_BALL
                          : error == THROW_ERROR_TYPE::High    ? eDR_JUMP_CATCH_THROW_ERROR_BALL
                                                               : eDR_CATCH_THROW_BALL;
  const FieldingTask& task = receiver.task();
  bool isOnHisWay = task.OnBaseCatch && task.CurAction != eDR_ON_BASE && !IsCutOff(task.ActionBase);
  if (action == eDR_CATCH_THROW_BALL && isOnHisWay) {
    receiver.ForceNextAction({.action = action, .startTime = arrival - kReceiveTime, .targetTime = arrival});
  } else {
    receiver.ForceNextAction({});
    receiver.SetAction(action, Vec3{0}, arrival, task.CurAction);
  }
}

}  // namespace

bool DefenseAIManager::TakesOrderNow(const DefenseAI& holder, Base base) {
  Ref<DefenseAI> receiver = GetDefensePlayer(ThrowTargetPlayer);
  const FieldingTask& task = holder.task();
  const bool isTagging = task.CurAction == eDR_TAG;
  if (!receiver && !isCarried() && (BallCatchDone || isTagging)) {
    if (isTagging) return base != task.ActionBase;
    if (IsAnyOf(eDR_1B_SITUATION_END_THROW, task.CurAction, task.forced.action)) return false;
    if (IsAnyOf(task.CurAction, eDR_CATCH_THROW_BALL, eDR_MOVE_CATCH_THROW_ERROR_BALL, eDR_JUMP_CATCH_THROW_ERROR_BALL,
                eDR_CATCH_BALL_DELAY_STEP, eDR_CATCH_BALL_DELAY_WAIT, eDR_NONE)) {
      return true;
    }
  }
  Reserved_ThrowTarget = base == (receiver ? *receiver : holder).task().ActionBase ? Base::None : base;
  return false;
}

void DefenseAIManager::MakeDefenseSenario_ThrowBall(Base userButtonBase) {
  const Match::Team& team = *Game().defenseTeam;
  if (!team.isControl() && !team.isAI()) return;
  Ref<DefenseAI> thrower = holder();
  if (!thrower) {
    if (Info().isSteal()) Reserved_ThrowTarget = userButtonBase;
    return;
  }
  if (HasGivenBallBack(*this, *thrower)) return;
  if (userButtonBase == Base::None) {
    userButtonBase = std::exchange(Reserved_ThrowTarget, Base::None);
  } else if (!TakesOrderNow(*thrower, userButtonBase)) {
    return;
  }
  ThrowTargetPlayer = ePP_NONE;
  if (Info().isThreeOuts() || Info().isFoul) return;

  Base base = ChooseBase(*this, *thrower, userButtonBase);
  if (!thrower->IsInFielder()) {
    base = ThrowFromOutfield(*this, *thrower, base);
    // The relay or cut-off man then throws on to the base that the user has pressed.
    if (IsRealBase(userButtonBase) && IsCutOff(base)) Reserved_ThrowTarget = userButtonBase;
  }
  if (base == Base::None) return;
  Ref<DefenseAI> receiver = GetDefensePlayer(ReceiverAt(*this, *thrower, base));
  if (!receiver || receiver == thrower) {
    if (IsRealBase(base)) Setting_RunTo_Base(*thrower, base);
    return;
  }
  if (IsRealBase(base) && receiver->task().CurAction != eDR_ON_BASE && TakesItHimself(*this, *thrower, *receiver, base))
    return;

  if (IsRealBase(base) && receiver->task().CurAction == eDR_RELAY) {
    if (team.isControl()) Reserved_ThrowTarget = base;
    base = Base::Relay;
  }
  ThrowTargetPlayer = receiver->role();
  PlanThrow(*this, *thrower, *receiver, base);
}

void DefenseAIManager::ThrowBall(Vec3 StartPos, Vec3 dir, float LHValue, float speed, THROW_ERROR_TYPE ThrowError,
                                 Role throwPlayerRole, float fForceTimeDiff) {
  Ref<DefenseAI> thrower = GetDefensePlayer(throwPlayerRole), receiver = GetDefensePlayer(ThrowTargetPlayer);
  if (!thrower || !receiver) return;
  const bool leadsReceiver = CurMoveCatchType != MOVE_CATCH_TYPE::None;
  // A running receiver meets the ball at a fixed place and time. So a ball that is released late starts farther along
  // its way.
  if (leadsReceiver) {
    float planned = holderOrder.ThrowActionStartTime + ActionTimeOf(thrower->task().FastThrowMotion);
    fForceTimeDiff = std::max(fForceTimeDiff + CurTime - planned, 0.f);
  }
  ballMgr().MakeThrowBall(StartPos, dir, LHValue, speed, leadsReceiver);
  matchBall().SetActionTime(fForceTimeDiff);

  BallCatchDone = false;
  ThrowStartTime = CurTime;
  ThrowPlayer = throwPlayerRole;
  CatchPlayerPosition = judged.m_CatchPlayer_ForJudge = ThrowTargetPlayer;
  CatchTargetTime =
      CurTime - fForceTimeDiff + matchBall().GetZPosTime(Magnitude(dir) - (leadsReceiver ? 0 : Const::Base_Catch_Dist));
  bool isOffLine = IsAnyOf(ThrowError, THROW_ERROR_TYPE::LeftRight, THROW_ERROR_TYPE::High);
  judged.m_CatchType_ForJudge = isOffLine ? BALL_CATCH_TYPE::ThrowBall_Error : BALL_CATCH_TYPE::ThrowBall;

  ShowThrow();
  const Base base = receiver->task().ActionBase;
  for (DefenseAI* other : Fielders()) {
    if (other != receiver.get()) TellOfThrow(*other, *thrower);
  }
  playerMgr().SetJudgementWait(ToInt(base));
  if (Ref<PlayerAIAttack> runner = GetBaseAheadRunner(base)) WarnRunner(*runner, base, CatchTargetTime - CurTime);
  if (!leadsReceiver) AwaitThrow(*receiver, ThrowError, CatchTargetTime);
}
