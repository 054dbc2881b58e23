/*
 * Chooses where the fielder with the ball should throw, and turns a throw or a run to a base into
 * timed actions for him and the receiver. DecideThrowTarget picks the base, and may hold the ball
 * for a moment if the lead runner could be bluffing. Each Order() applies its order through the
 * matching Setup function and then sends the same order through matchProtocol. The Setup functions
 * store the holder's role before they queue his action, because Queue works on holder(). With
 * SIMULATION_TIME_BASE() they also set the time at which he is ready or the ball leaves his hand.
 */
#include "league/GameGlobal.h"
#include "match/actors/AIRotator.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"
#include "match/live/MatchProtocol.h"
#include "match/physics/tables/StatCurves.h"

using namespace Fielding;

namespace {

/// The value of `TagCatchWaitType` for a baseman who waits for the catcher's throw.
constexpr int kWaitForStealThrow = 4;

bool IsGettingBackToFirst(const DefenseAIManager& defense) {
  Ref<PlayerAIAttack> runner = defense.GetBaseAheadRunner(Base::Base1);
  return runner && runner->runState() == E_RUN_STATE::Return1B;
}

Base OutfieldersTarget(DefenseAIManager& defense) {
  Ref<PlayerAIAttack> batter = runners().GetRunner(ePP_BATTER);
  // With no runner left and the batter out, nothing is at stake, so the ball is either kept or
  // sent to the relay man.
  if (Game().playerMgr.GetAliveRunnerCount() == 0 && batter && batter->play().isOut) {
    return Random::Float(0, 3) > 1 ? Base::None : Base::Relay;
  }
  // First base does not pass this test. It can still be chosen below, but just for a runner who is
  // on his way back to it.
  if (Base best = defense.CalcBestThrowTarget(defense.play().CatchPlayerPosition); best > Base::Base1) return best;
  Base close = defense.CalcThrowTarget_TightTarget();
  return close == Base::None || (close == Base::Base1 && !IsGettingBackToFirst(defense)) ? Base::Relay : close;
}

Base InfieldersTarget(DefenseAIManager& defense) {
  Base target = defense.CalcBestThrowTarget(defense.play().CatchPlayerPosition);
  // Asked before the fallbacks, so that None means "hold the ball" while the lead runner is being
  // watched. The call may also start that wait by filling lookBack.
  if (defense.CheckLeadRunnerFakeRunning(target)) return Base::None;
  if (defense.play().CatchType == BALL_CATCH_TYPE::PitcherThrowBall) target = defense.CalcThrowTarget_EvenCantOut();
  if (target == Base::None) target = defense.CalcThrowTarget_TightTarget();
  // A holder whose action base is the relay position does not throw to first unless the runner
  // there is going back; he keeps the ball.
  bool isTooLate =
      target == Base::Base1 && defense.holder()->task().ActionBase == Base::Relay && !IsGettingBackToFirst(defense);
  return isTooLate ? Base::None : target;
}

/// True if the runner's run could be a feint: he is not forced, and has covered less than a third of the way.
bool MayBeBluffing(const Ref<PlayerAIAttack>& runner, Base target) {
  constexpr float kShareLeft = 0.7f;
  if (!IsAlive(runner) || runner->play().isForce) return false;
  // A runner returning to third did not set out from second, so the share measured below would
  // mean nothing for him.
  if (target == Base::Base3 && runner->runState() == E_RUN_STATE::Return3B) return false;
  // The run is measured from the base before the target, so the target must be second or higher.
  // The caller passes third or home.
  Vec3 goal = BasePos(target), start = BasePos(Base{ToInt(target) - 1});
  // With 27 m between the bases, more than 18.9 m must be left: a runner with 20 m to go may be
  // bluffing, one with 18 m to go is taken seriously.
  return Distance(runner->m_Player->GetFootStepPos_YZero(), goal) > kShareLeft * Distance(start, goal);
}

/// How another runner, behind the lead runner, can still be put out.
enum class TrailingOut { None, BeingTagged, ByAThrow };

TrailingOut TrailingOutAt(const DefenseAIManager& defense, Base base) {
  Ref<PlayerAIAttack> runner = defense.GetBaseAheadRunner(base);
  if (!runner) return TrailingOut::None;
  // A tag already in progress at this base comes first, since it needs no throw from the holder.
  if (defense.play().tag.TagDoPlayer && defense.play().tag.TagDoPlayer->role() == defense.FindBasePlayer(base))
    return TrailingOut::BeingTagged;
  return defense.ThrowOutPossible(*defense.holder(), *runner, base).isOut ? TrailingOut::ByAThrow : TrailingOut::None;
}

void LookRunnerBack(DefenseAI& holder, Base target) {
  Game().ballMgr.SetParent(holder.m_Player->playerThrowHand);
  holder.Fire(Trigger::StartCheckRunner);
  holder.Rotator->SetRotate(BasePos(target) - holder.FootPosition(), 0.3f);
}

void MeetThrowOnTheRun(DefenseAI& receiver, const ThrowOrder& order) {
  constexpr float kAfterTheCatch = 0.1f;
  Vec3 feet = receiver.FootPosition();
  // He stops an arm's length short of the meeting point, or stays where he is if the ball already
  // comes within reach.
  float run = std::max(Distance(feet, order.targetPosition) - Const::Move_Catch_Throw_Ball_Arm_Length, 0.f);
  receiver.SetAction(eDR_RUN_CATCH_THROW_BALL, SetVectorDist(feet, order.targetPosition, run), order.fThrowTargetTime);
  // The step or tag starts just after the ball is due, so that the catch comes first. Its base is
  // read from the task, so SetActionBase must have been called before.
  receiver.ForceNextAction(
      {.action = order.MoveCatchType == MOVE_CATCH_TYPE::Tag ? eDR_BASE_RUN_AND_TAG : eDR_BASE_RUN_AND_STEP,
       .targetPos = BasePos(receiver.task().ActionBase),
       .startTime = order.fThrowTargetTime + kAfterTheCatch,
       .base = receiver.task().ActionBase});
}

void PrepareReceiver(DefenseAI& receiver, const ThrowOrder& order, bool isWild) {
  bool isOnTheRun = order.MoveCatchType != MOVE_CATCH_TYPE::None;
  bool isCovering =
      IsAnyOf(receiver.task().CurAction, eDR_ON_BASE, eDR_BASE_FAST_COVER, eDR_BASE_REACHING, eDR_BASE_REACH_END);
  // Must come before the calls below, which read ActionBase back from the task.
  receiver.SetActionBase(order.targetBase);
  if (!isCovering && !IsCutOff(order.targetBase) && !order.bOpenBaseCatch && !isOnTheRun) {
    receiver.SetAction(eDR_BASE_FAST_COVER_WITHOUT_DELAY);
  }
  receiver.AddValue(Flag::RunThrowCatch, false);
  if (isOnTheRun) MeetThrowOnTheRun(receiver, order);
  // Just a regular throw to a base is caught with a foot on it. A relay, a catch on the run, a
  // wild throw and an open-base catch all rule that out.
  receiver.SetOnBaseCatch(receiver.task().ActionBase != Base::Relay && !isOnTheRun && !isWild && !order.bOpenBaseCatch);
  // He stays where he is and watches the ball; the empty next action replaces any forced one that
  // would send him off.
  if (order.bOpenBaseCatch && !IsCutOff(receiver.task().ActionBase)) {
    receiver.SetAction(eDR_JUST_LOOK_THE_BALL, Vec3(0), kNever);
    receiver.ForceNextAction({});
  }
}

/// A throw to a receiver who is still running to his base.
struct Feed {
  explicit Feed(float distance) : distance(distance), isToss(distance <= Const::Move_Target_Toss_Dist_Max) {
    constexpr float kFromHeight = 2, kToHeight = 1.5f, kSpeed = Const::Move_Target_Throw_Power;
    motion = isToss ? ThrowMotion::THROW_TOSS10 : ThrowMotion::THROW_HALFSTEP3;
    motionTime = isToss ? Const::Toss_Action_Time : Const::Normal_Throw_Action_Time;
    // A throw is timed from release at a height of 2 down to a catch at 1.5, at the angle that
    // would bring it back to release height.
    flight = isToss ? DefenseAIUtility::TossTime(distance)
                    : PhysicsUtil::CalcImpactTime(kSpeed, DefenseAIUtility::FlatThrowAngle(distance, kSpeed),
                                                  kFromHeight, kToHeight);
  }

  float duration() const { return motionTime + flight; }

  /// Makes the throw faster or slower if the receiver cannot meet it by changing his own pace. `run` is his distance in
  /// metres, and `delay` the seconds until the thrower starts.
  void FitTo(float run, float delay, bool isBallLate) {
    if (isBallLate) {
      float slowest = run * Tuning(Figure::Worst_Run_100Meter_Time) / Tuning(Figure::Worst_Run_Offset) / 100;
      // By slowing down he can still arrive together with the ball, so the throw stays as it is.
      if (delay + duration() < slowest) return;
      motion = isToss ? ThrowMotion::THROW_TOSS11 : ThrowMotion::THROW_HALFSTEP5;
      motionTime = Const::Fast_Throw_Action_Time;
      // The flight gets what remains of his slowest run: if that takes 3 s, with a delay of 0.5 s
      // and a motion of 0.4 s, the ball flies for 2.1 s. The minimum keeps the time from becoming
      // too short or negative.
      flight = std::max(Const::Toss_Fly_Time_Min, slowest - delay - motionTime);
    } else {
      float offset =
          Tuning(Figure::Best_Run_Offset) + DefenseRunTimeCorrectionTBL::GetData(GameGlobal::maxStatusLimit());
      float fastest = run * Tuning(Figure::Best_Run_100Meter_Time) / offset / 100;
      // The ball must not arrive before he can get there at his best pace, so the flight is
      // stretched if needed and never shortened.
      flight = std::max(flight, fastest - delay - motionTime);
    }
  }

  // Metres the ball has to travel; the caller has already taken off Base_Catch_Dist.
  float distance;
  bool isToss;
  ThrowMotion motion;
  float motionTime, flight;
};

}  // namespace

// Gives the holder his action and keeps a copy of it in holderOrder. `delay` counts from now, and
// there must be a holder.
void DefenseAIManager::Queue(DEFENSE_ACTION action, Vec3 target, Base base, float destTime, float delay) {
  holder()->PushThrowAction(action, target, base, destTime);
  holderOrder = {.m_bSwitchThrowAction = true,
                 .ThrowActionStartTime = CurTime + delay,
                 .m_PacketThrowAction = action,
                 .m_vPacketThrowTargetPos = target,
                 .m_PacketThrowTargetBase = base,
                 .m_fPacketThrowStartTime = destTime};
}

// Overwrites CatchType, so a caller that needs to know how the ball came to the thrower must read
// it first. A juggled throw counts as an error play but keeps the normal ThrowBall type, because
// its flight is not wild.
void DefenseAIManager::NoteThrowError(const ThrowOrder& order) {
  using enum THROW_ERROR_TYPE;
  CurrentThrowError = order.bOpenBaseCatch ? None : order.ThrowError;
  bool isError = ThrowErrorPlay = CurrentThrowError != None;
  bool isWild = IsAnyOf(CurrentThrowError, LeftRight, High);
  CatchType = isWild ? BALL_CATCH_TYPE::ThrowBall_Error : BALL_CATCH_TYPE::ThrowBall;
  // Cleared for every throw, so that an error from an earlier throw cannot be charged on this one.
  errorJudge = {};
  if (isError) {
    errorJudge = {order.targetBase, GetBaseAheadRunner(order.targetBase), order.throwPlayerRole};
  }
}

// Needs the start time stored by Queue and the error stored by NoteThrowError, so it has to run
// after both. A juggle replaces the motion time whatever the distance.
void DefenseAIManager::ScheduleRelease(const ThrowOrder& order) {
  bool isLong =
      Distance(holder()->FootPosition(), order.targetPosition) - Const::Base_Catch_Dist > Const::Long_Throw_Dist;
  float motion = isLong ? Const::Long_Dist_Throw_Action_Time : Const::Normal_Throw_Action_Time;
  if (CurrentThrowError == THROW_ERROR_TYPE::Juggle) motion = Const::Juggle_Delay;
  clockThrow = {.m_bSimul_SwitchThrow = true,
                .m_fSimul_ThrowTime = holderOrder.ThrowActionStartTime + motion,
                .m_fSimul_ThrowAngle = order.fThrowAngle,
                .m_fSimul_ThrowSpeed = order.fThrowSpeed,
                .m_Simul_ThrowError = CurrentThrowError};
}

Base DefenseAIManager::DecideThrowTarget(bool bForce) {
  const Match::Team& team = *Game().defenseTeam;
  // If the user controls the defence and automatic throws are off, the choice is left to him
  // unless bForce is set.
  if (!holder() || (!bForce && team.isControl() && !team.autoDefThrow())) return Base::None;
  return IsOutfielder(CatchPlayerPosition) ? OutfieldersTarget(*this) : InfieldersTarget(*this);
}

bool DefenseAIManager::CheckLeadRunnerFakeRunning(Base targetBase) {
  // Once a wait has begun, the clock alone decides and targetBase is ignored. The flag is not
  // cleared here, so after the time is up the answer stays false and no second wait begins.
  if (lookBack.Recheck_Throw) return CurTime < lookBack.m_fRecheck_ThrowTime;
  Ref<DefenseAI> thrower = holder();
  if (!IsAnyOf(targetBase, Base::Base3, Base::BaseH) || !thrower || thrower->task().MyBase == Base::Relay) return false;
  Ref<PlayerAIAttack> lead = GetBaseAheadRunner(targetBase);
  if (!MayBeBluffing(lead, targetBase)) return false;

  // For a throw home the runner ahead of second is tried before the one ahead of first; for a
  // throw to third just the latter matters.
  TrailingOut trailing = targetBase == Base::BaseH ? TrailingOutAt(*this, Base::Base2) : TrailingOut::None;
  if (trailing == TrailingOut::None) trailing = TrailingOutAt(*this, Base::Base1);
  if (trailing == TrailingOut::None) return false;
  Race race = ThrowOutPossible(*thrower, *lead, targetBase);
  // The time the holder can wait and still put the lead runner out. If the throw would win by 1.5
  // s and the two margins add up to 0.6 s, he waits 0.9 s.
  float spare = race.fDifference - Const::Lead_Runner_Fake_Running_Throw_Buffer - Const::Default_Tag_Timing;
  if (!race.isOut || spare <= 0) return false;

  lookBack = {.Recheck_Throw = true,
              .m_fRecheck_ThrowTime = CurTime + spare,
              .RechekcTargetBase = targetBase,
              .RecheckTargetRunner = lead};
  // If the trailing runner is already being tagged, the holder does not need to feint.
  if (trailing == TrailingOut::ByAThrow) LookRunnerBack(*thrower, targetBase);
  return true;
}

void DefenseAIManager::Setting_RunTo_Base(DefenseAI& Player, Base TargetBase) {
  Ref<PlayerAIAttack> runner = GetBaseAheadRunner(TargetBase);
  // A runner who is no longer alive needs no play at the base. With no runner at all the fielder
  // still goes, and just steps on it.
  if (runner && !IsAlive(runner)) return;
  float delay = 0;
  if (Player.task().CurAction != eDR_CATCH_BALL_DELAY_WAIT) {
    // If he is still in his catching motion, the rest of it is added before he can start.
    delay = Const::Base_Self_Cover_Delay +
            (Player.GetValue(Flag::OnCatchMotion) ? Player.task().HitCatchDelayTime - CurTime : 0);
  }
  // The order names the fielder in CatchPlayerPosition, but the position and speed come from
  // Player, so both must be the same man. At time 4 with a delay of 0.5 s, 12 m at 6 m/s gives a
  // target time of 6.5.
  Order(RunToBaseOrder{
      .playerRole = CatchPlayerPosition,
      .playerPos = Player.Position(),
      .TargetBase = TargetBase,
      .fTargetTime = CurTime + delay + Distance(Player.Position(), BasePos(TargetBase)) / Player.DefenseRunSpeed(),
      .fDelay = delay,
      .RunAndTag = runner && !runner->isBaseCatchOutState()});
}

void DefenseAIManager::Order(const RunToBaseOrder& order) {
  Setup_Defender_RunTo_Base(order);
  Match::Instance::matchProtocol->OnSend_N_MATCH_DEFENDER_RUN_TO_BASE(order);
}

void DefenseAIManager::Order(const ThrowOrder& order) {
  Setup_Defender_Throw(order);
  Match::Instance::matchProtocol->OnSend_N_MATCH_DEFENDER_THROW(order);
}

void DefenseAIManager::Setup_Defender_RunTo_Base(const RunToBaseOrder& order) {
  carry.BaseReachTargetTime = order.fTargetTime;
  CatchPlayerPosition = order.playerRole;
  Ref<DefenseAI> fielder = holder();
  if (!fielder) return;
  fielder->SetOnBaseCatch(true);
  carry.BaseCoverGiveUpPlayer = order.GiveUpPlayer;
  Queue(order.RunAndTag ? eDR_BASE_RUN_AND_TAG : eDR_BASE_RUN_AND_STEP, BasePos(order.TargetBase), order.TargetBase,
        order.fTargetTime, order.fDelay);
  CatchType = order.RunAndTag ? BALL_CATCH_TYPE::BaseStep_Tag : BALL_CATCH_TYPE::BaseStep;
  carry.m_baseReachDone = false;
  if (SIMULATION_TIME_BASE()) fielder->SetThrowReady(carry.BaseReachTargetTime);
}

// Looks for a point on the receiver's way to the base where he and the ball arrive together. It
// tries points from 25% to 95% of the way and takes the first that fits within 0.1 s. On success
// it also sets the thrower's motion.
std::optional<DefenseAIManager::MoveThrow> DefenseAIManager::CalculateMoveThrow(Role CatchPlayer, Role TargetPlayer,
                                                                                Vec3 vBasePos, float fActionDelay,
                                                                                const PlayerAIAttack* runner) {
  constexpr int kSteps = 20, kFirstStep = 5;
  constexpr float kTagReach = 1, kCloseEnough = 0.1f;
  Ref<DefenseAI> thrower = GetDefensePlayer(CatchPlayer), receiver = GetDefensePlayer(TargetPlayer);
  if (!thrower || !receiver) return {};
  const Vec3 from = thrower->FootPosition(), start = receiver->FootPosition();
  // fActionDelay is a point in time, not a duration; this turns it into seconds from now.
  const float delay = fActionDelay - CurTime;

  for (int step = kFirstStep; step < kSteps; ++step) {
    Vec3 point = Lerp(start, vBasePos, static_cast<float>(step) / kSteps);
    // A runner who must be tagged has to be met within a metre of the base. If the receiver starts
    // 16 m away, just the last point, 0.8 m short of the base, qualifies.
    if (runner && !runner->isBaseCatchOutState() && Distance(point, vBasePos) > kTagReach) continue;
    Feed feed(Distance(from, point) - Const::Base_Catch_Dist);
    // Positive if the ball comes after the receiver. With a delay of 0.2 s, a throw of 1.6 s and a
    // run of 9 m at 6 m/s, it is 0.3 s late.
    float run = Distance(start, point), ballLateBy = delay + feed.duration() - run / receiver->DefenseRunSpeed();
    if (std::abs(ballLateBy) >= kCloseEnough) {
      // The throw itself is altered at the last point alone; until then a point nearer the base
      // may fit without that.
      if (step < kSteps - 1) continue;
      feed.FitTo(run, delay, ballLateBy > 0);
    }
    thrower->SetThrowMotion(feed.motion);
    MoveThrow found{.vTargetPos = point, .fTime = fActionDelay + feed.duration()};
    // Speed and angle are worked out from the flight time, which FitTo may have changed.
    PhysicsUtil::CalcDegreeAndVel_ByTime2(feed.distance, feed.flight, found.Speed, found.Angle);
    return found;
  }
  // Reached when a tag is needed and even the last point is too far out: from 30 m away it is
  // still 1.5 m short of the base.
  return {};
}

void DefenseAIManager::Setup_Defender_Throw(const ThrowOrder& order) {
  Ref<DefenseAI> thrower = GetDefensePlayer(order.throwPlayerRole), receiver = GetDefensePlayer(order.throwTargetRole);
  if (!thrower || !receiver) return;
  SetPlay(true);
  if (!SIMULATION_TIME_BASE() && !BallCatchDone) CatchBall(false);
  CurMoveCatchType = order.MoveCatchType;
  // Read before NoteThrowError, which overwrites CatchType.
  bool isOnASteal = Situation == DEFENSE_SITUATION::Runner_Steal && CatchType == BALL_CATCH_TYPE::PitcherThrowBall;
  NoteThrowError(order);
  if (isOnASteal) {
    receiver->SetNumber(Param::TagCatchWaitType, kWaitForStealThrow);
    receiver->Fire(Trigger::StartTagCatchWait);
    ThrowErrorPlay = false;
  }
  if (CurrentThrowError == THROW_ERROR_TYPE::Juggle) {
    thrower->SetThrowMotion(ThrowMotion::THROW_JUGGLE1);
  } else if (thrower->task().FastThrowMotion == ThrowMotion::THROW_JUGGLE1) {
    // Removes a juggle motion left from before, so that a clean throw is not shown as a juggle.
    thrower->SetThrowMotion(ThrowMotion::None);
  }

  CatchPlayerPosition = order.throwPlayerRole;
  ThrowTargetPlayer = order.throwTargetRole;
  Queue(eDR_THROW_BALL, order.targetPosition, order.targetBase, order.fThrowStartTime, order.fThrowStartTime);
  thrower->SetupThrow(order.fThrowAngle, order.fThrowSpeed, CurrentThrowError);
  PrepareReceiver(*receiver, order, CatchType == BALL_CATCH_TYPE::ThrowBall_Error);
  if (SIMULATION_TIME_BASE()) ScheduleRelease(order);
}

// Returns a point in time rather than a duration, or -1 without a holder. Until the ball is held
// or thrown, it starts from where the ball will be at CatchTargetTime.
float DefenseAIManager::GetExpectedThrowTime(int nBase, bool bThrow) const {
  if (!holder()) return -1;
  bool isHeld = ballMgr().ballType == BallType::CatchBall;
  Vec3 from = bThrow || isHeld ? ballMgr().GetBallPos() : matchBall().GetPosition(CatchTargetTime);
  return CatchTargetTime +
         Match::Utility::GetExpectedThrowTime(from, Match::Utility::GetBasePos(nBase), holder()->fThrowSpeed(), -1);
}

// Measured from the pitcher, whoever has the ball. Unlike GetExpectedThrowTime it does not add
// CatchTargetTime; -1 means that there is no pitcher.
float DefenseAIManager::GetExpectedHoldTime(int nBase) const {
  Ref<DefenseAI> pitcher = GetDefensePlayer(ePP_P);
  if (!pitcher) return -1;
  return Match::Utility::GetExpectedThrowTimeNew(pitcher->FootPosition(), Match::Utility::GetBasePos(nBase),
                                                 pitcher->fThrowSpeed(), Const::Pitcher_Hold_Motion_Time, true);
}

// Checks the next and the forced action but not the current one, so a fielder already carrying out
// the action is not found by that. The first match wins.
Role DefenseAIManager::FindGoingToRelayPlayer(DEFENSE_ACTION action) const {
  for (const DefenseAI* fielder : Fielders()) {
    if (fielder->task().next.NextAction == action || fielder->task().forced.action == action) return fielder->role();
  }
  return ePP_NONE;
}
