/*
 * Plans how the defence plays a batted ball: who goes for it, when he gets it and how the play is
 * classified for the runners. `MakeDefenseSenario_HitBall` resets the plan, settles catches at the
 * fence and balls out of the park, then fills the catch tables and picks a fielder from them,
 * first for a catch in the air and then for a ground ball. The choice is shared through
 * `CatchPlayerPosition`, `CatchTargetTime` and `HitBallCatchType`. So the tables must be filled
 * before a catcher is chosen, and the catcher chosen before the bases are covered.
 * `RunnerJudgment_HitBall` turns the same state into what the runners believe.
 */
#include "match/core/Team.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;
using CatchTable = DefenseAIManager::CatchTable;

namespace {

/// A fielder and when he can have the ball.
struct Candidate {
  Role role = ePP_NONE;
  // An empty candidate has the time `kNever`, so a real time beats it and the searches need no
  // special case for their first entry.
  float time = kNever;
};

// On equal times the entry that comes first in the table wins. The role stays `ePP_NONE` if the
// table is empty or holds nobody but `except`.
Candidate Earliest(const CatchTable& table, Role except = ePP_NONE) {
  Candidate best;
  for (auto [role, time] : table) {
    if (role != except && time < best.time) best = {role, time};
  }
  return best;
}

/// True if `rival` gets to the ball earlier, or at the same time from a shorter distance.
bool Beats(const DefenseAIManager& planner, const BallPhysics& ball, Candidate rival, Candidate best) {
  // This also keeps an empty `best` away from the distance check below, which needs a fielder for
  // both roles.
  if (rival.time != best.time) return rival.time < best.time;
  auto distanceOf = [&](Role role) {
    return Distance(planner.GetDefensePlayer(role)->Position(), ball.GetPosition(best.time));
  };
  return distanceOf(rival.role) < distanceOf(best.role);
}

/// True if a corner infielder should stay at his base, because the middle infielder next to him is nearly as quick.
bool YieldsToNeighbour(const CatchTable& table, Candidate corner) {
  // The first baseman yields even if he is somewhat quicker. If the margin were 0.5, he at 2.0
  // would yield to a second baseman at 2.3, because 2.5 > 2.3. If the second baseman has no time
  // in the table, `kNever` stands in and the first baseman goes.
  if (corner.role == ePP_1B) return corner.time + Tuning(Figure::First_Defense_Time) > table.Get(ePP_2B, kNever);
  bool mustGuardThird = corner.role == ePP_3B && Info().outCount < 2 && runners().GetRunner(ePP_RUNNER_2B);
  return mustGuardThird && corner.time + Tuning(Figure::Third_Defense_Time) > table.Get(ePP_SS, kNever);
}

// Picks the fielder who gets the ball first on his feet, after dropping corner infielders who
// yield to their neighbour.
Candidate BestOnTheRun(const DefenseAIManager& planner, const BallPhysics& ball, Role except) {
  const CatchTable& table = planner.play().tables.RunningBoundCatchDictionary;
  Candidate best;
  for (auto [role, time] : table) {
    if (role == except || YieldsToNeighbour(table, {role, time})) continue;
    // The pitcher has to be quicker by a margin, whichever of the two comes first in the table.
    // With a margin of 0.3, a pitcher at 1.5 does not replace a fielder at 1.7 (1.8 > 1.7), and a
    // fielder at 1.7 does replace a pitcher at 1.5 (1.7 < 1.8).
    bool isBetter = role == ePP_P        ? time + Const::Pitcher_Catch_Yield_Time_Diff < best.time
                    : best.role == ePP_P ? time < best.time + Const::Pitcher_Catch_Yield_Time_Diff
                                         : Beats(planner, ball, {role, time}, best);
    if (isBetter) best = {role, time};
  }
  return best;
}

Candidate BestDiver(const DefenseAIManager& planner, const BallPhysics& ball) {
  Candidate best;
  for (auto [role, time] : planner.play().tables.DivingBoundCatchDictionary) {
    // Whoever can reach the ball on his feet is left to `BestOnTheRun`, so he is never sent to
    // dive for it here.
    if (IsOutfielder(role) || planner.play().tables.RunningBoundCatchDictionary.Contains(role)) continue;
    if (Beats(planner, ball, {role, time}, best)) best = {role, time};
  }
  return best;
}

// The order matters. The bound, roll and stopped-ball checks do nothing once `FlyCatchDictionary`
// has an entry, `CheckStopAndBoundCatch` only looks at fielders already in
// `RunningBoundCatchDictionary`, and `CheckFencePlayCatch` gives up if an earlier check has found
// a catch. The stopped-ball check adds a time only for fielders who have none yet, so it must
// follow the bound and roll checks.
void FindCandidates(DefenseAIManager& planner, const BallPhysics& ball) {
  planner.CheckFlyCatch(ball);
  planner.CheckDivingFlyCatch(ball);
  planner.CheckLineDriveCatch(ball);
  planner.CheckJumpCatch(ball);
  planner.CheckBoundCatch(ball, {});
  planner.CheckRollCatch(ball, {});
  planner.CheckStopAndBoundCatch(ball);
  planner.CheckStopBallCatch(ball, {});
  planner.CheckFencePlayCatch(ball);
  planner.CheckDivingMissInFielder(ball);
  planner.CheckDivingMissOutFielder(ball);
}

// Needs a catcher, since `holder()` is dereferenced. Although the planner is const, this also
// stores a miss type in each fielder who is going to dive in vain.
HitKind JudgeAtHit(const DefenseAIManager& planner) {
  const DefenseAI& catcher = *planner.holder();
  // Nobody can know yet that the fielder will drop the ball.
  if (catcher.task().CurAction == eDR_MUF_FLY_BALL) {
    return catcher.IsInFielder() ? HitKind::EasyInfieldFly : OutfieldFlyKind(planner.BallCatchTargetPosition());
  }
  const DefenseAI* firstDiver = nullptr;
  bool isOutfieldDive = false;
  for (DefenseAI* fielder : planner.Fielders()) {
    if (fielder->task().CurAction != eDR_DIVING_MISS) continue;
    if (fielder->IsInFielder()) {
      // A dive that reaches the ball before its first impact looks like a try for a fly. If the
      // ball lands at 1.5, a dive at 1.2 gives `HardInfieldFly` and one at 1.8 gives
      // `HardInfieldGround`.
      bool isInTheAir = fielder->task().ReachTime < matchBall().GetImpactTime(0);
      fielder->SetMissCatchType(isInTheAir ? HitKind::HardInfieldFly : HitKind::HardInfieldGround);
      if (!firstDiver || fielder->task().ReachTime < firstDiver->task().ReachTime) firstDiver = fielder;
    } else {
      fielder->SetMissCatchType(HitKind::HardOutfieldFly);
      isOutfieldDive = true;
    }
  }
  // A planned catch in the air outranks the dives, then an outfielder's dive outranks those of
  // infielders, of which the earliest counts. This comes after the loop so that all divers have
  // their miss type by now.
  if (IsCaughtInTheAir(planner.play().HitBallCatchType)) return planner.play().HitBallCatchType;
  if (isOutfieldDive) return HitKind::HardOutfieldFly;
  return firstDiver ? firstDiver->task().MyMissCatchType : planner.play().HitBallCatchType;
}

/// What the runners think after a fielder has missed the ball; `None` while another dive may still catch it.
HitKind JudgeAfterMiss(const DefenseAIManager& planner, HitKind missedType) {
  if (IsCaughtInTheAir(planner.play().HitBallCatchType)) return HitKind::None;
  // An infielder's pending dive leaves doubt only if the ball is expected to get through to the
  // outfield. An outfielder's pending dive always does.
  const bool goesThrough =
      IsAnyOf(planner.play().HitBallCatchType, HitKind::OutfieldHit_Short, HitKind::OutfieldHit_Long);
  bool isStillInDoubt = false;
  for (DefenseAI* fielder : planner.Fielders()) {
    bool hasTried = fielder->GetValue(Flag::Catch);
    // Once the fielder has tried and dropped the ball, the runners judge by where he stands. Until
    // then the next line keeps them undecided.
    if (fielder->task().CurAction == eDR_MUF_FLY_BALL && hasTried) return OutfieldFlyKind(fielder->FootPosition());
    if (fielder->task().CurAction == eDR_MUF_FLY_BALL) return HitKind::None;
    bool isDiving = fielder->task().CurAction == eDR_DIVING_MISS && !fielder->GetValue(Flag::Ready);
    isStillInDoubt |= isDiving && (goesThrough || !fielder->IsInFielder());
  }
  return isStillInDoubt ? HitKind::None : missedType;
}

}  // namespace

// Both fields are set first because `holder()` and `BallCatchTargetPosition()` take no arguments
// and must find the new catcher in the manager. `catcher` must be a role that has a fielder.
void DefenseAIManager::SendForBall(Role catcher, float time, DEFENSE_ACTION action) {
  CatchPlayerPosition = catcher;
  CatchTargetTime = time;
  holder()->SetAction(action, BallCatchTargetPosition(), time);
}

// `FencePlayDictionary` must not be empty, because the result of the search is dereferenced. The
// fielder who can be at his catching point first is chosen, though the catch itself is planned for
// `CatchTime`, when the ball gets there.
void DefenseAIManager::PlanFencePlay() {
  auto& plays = tables.FencePlayDictionary;
  const auto& [role, play] =
      *std::ranges::min_element(plays, {}, [](const auto& entry) { return entry.second.CatchReachTime; });
  CatchPlayerPosition = role;
  CatchTargetTime = play.CatchTime;
  DefenseAI& fielder = *holder();
  fielder.SetAction(eDR_FENCE_PLAY_TRACKING, Vec3{0}, play.FirstStopTime);
  fielder.AddValue(Flag::FensePlayDirect, play.DirectCatch);
  // The play has two stages: the fielder tracks the ball until `FirstStopTime`, and this queued
  // action takes over at `CatchStartTime`.
  fielder.ForceNextAction({.action = eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL,
                           .targetPos = Flat(BallCatchTargetPosition()),
                           .startTime = play.CatchStartTime,
                           .targetTime = play.CatchTime});
}

// Tries the tables in order of preference: line drive, ordinary fly, dive, jump. `send` already
// gives the fielder his order, so the chain must stop at the first success. Returns false, with
// nobody sent, if no table yields a catcher.
bool DefenseAIManager::PlanFlyCatch(BallPhysics& ball) {
  auto send = [&](const CatchTable& table, DEFENSE_ACTION action) {
    Role role = CalcBestFlyCatcher(table, ball);
    if (role != ePP_NONE) SendForBall(role, table.Get(role), action);
    return role != ePP_NONE;
  };
  if (send(tables.LineDriveFlyCatchDictionary, eDR_CATCH_LINEDRIVE_FLY_BALL)) {
    HitBallCatchType = HitKind::InfieldLineDrive;
  } else if (send(tables.FlyCatchDictionary, eDR_CATCH_FLY_BALL)) {
    DefenseAI& fielder = *holder();
    // A ball that will be dropped is no out, so this branch leaves before `FlyOut` is set and
    // hands over to the drop scenario. It still returns true, which keeps the caller from planning
    // a ground ball as well.
    if (IsMuffed(fielder)) {
      fielder.SetAction(eDR_MUF_FLY_BALL, fielder.task().TargetPosition, fielder.task().ReachTime);
      fielder.AddCurrentTurnErrorCount();
      MakeDefenseSenario_DropFlyBall(fielder.role(), ball, CatchTargetTime);
      return true;
    }
    HitBallCatchType = fielder.IsInFielder() ? HitKind::EasyInfieldFly : OutfieldFlyKind(BallCatchTargetPosition());
  } else if (send(tables.DivingFlyCatchDictionary, eDR_DIVING_CATCH_FLY_BALL) ||
             send(tables.JumpFlyCatchDictionary, eDR_JUMP_CATCH)) {
    HitBallCatchType = IsOutfielder(CatchPlayerPosition) ? HitKind::HardOutfieldFly : HitKind::HardInfieldFly;
  } else {
    return false;
  }
  EditInfo().hitResult = Match::HitResult::FlyOut;
  Setting_AfterCatchPlayerSelect(false);
  return true;
}

void DefenseAIManager::PlanGroundBall(BallPhysics& ball) {
  CalcBestGroundCatcher(ball);
  if (!holder()) {
    // Somebody has to pick up the ball, wherever it stops.
    CheckStopBallCatch(ball, {.bForceAfterFense = true, .bForceNotFloor = true});
    // The forced search only adds times to `RunningBoundCatchDictionary`. It takes a second
    // selection to turn them into a catcher with an order.
    CalcBestGroundCatcher(ball);
  }
  Ref<DefenseAI> fielder = holder();
  if (!fielder) return;

  if (!fielder->IsInFielder()) {
    HitBallCatchType = OutfieldHitKind(BallCatchTargetPosition());
  } else if (CatchTargetTime > Const::Infield_Ground_Hit_Timing) {
    HitBallCatchType = HitKind::InfieldGroundHit;
  } else {
    bool dives = fielder->task().CurAction == eDR_DIVING_CATCH_GROUND_BALL;
    HitBallCatchType = dives ? HitKind::HardInfieldGround : HitKind::EasyInfieldGround;
  }
  Setting_AfterCatchPlayerSelect(false);
  if (fielder->IsInFielder() && fielder->task().CurAction == eDR_RUNNING_CATCH_GROUND_BALL) CheckGroundBallError(ball);
}

// `Situation` and `BuntDefense` are set after `Reset()`, so that it cannot wipe them.
void DefenseAIManager::BeginPlan(bool bBuntDefense) {
  SetPlay(false);
  Reset();
  Situation = DEFENSE_SITUATION::In_Play;
  BuntDefense = bBuntDefense;
}

void DefenseAIManager::MakeDefenseSenario_HitBall(bool bBuntDefense) {
  BeginPlan(bBuntDefense);
  BallPhysics& ball = matchBall();

  if (Info().hitResult == Match::HitResult::GroundDouble && PlansBattedBalls()) {
    // It isn't a ground-rule double if somebody can catch the ball in the air.
    CheckFlyCatch(ball);
    if (!tables.FlyCatchDictionary.empty()) EditInfo().hitResult = Match::HitResult::GroundBall;
  }
  // Tested before `IsOutOfThePark()`, so that a leaping catch at the fence can still turn a ball
  // that would leave the park into an out.
  if (CheckFenseJumpCatch(ball)) {
    HitBallCatchType = HitKind::HardOutfieldFly;
    EditInfo().hitResult = Match::HitResult::FlyOut;
    return Setting_AfterCatchPlayerSelect(true);
  }
  if (IsOutOfThePark()) {
    HitBallCatchType = HitKind::HomeRun;
    if (Info().hitResult == Match::HitResult::Homerun) SetupPitcherLookHitBall();
    return DefenseAIUtility::SelectBaseCoverPlayer(ball);
  }
  if (!PlansBattedBalls()) return;

  FindCandidates(*this, ball);
  if (PlanFlyCatch(ball)) return;
  // A foul that nobody catches in the air gets no ground ball plan. As no catcher has been chosen,
  // `Setting_AfterCatchPlayerSelect` then marks the catch as done.
  Info().isFoul ? Setting_AfterCatchPlayerSelect(false) : PlanGroundBall(ball);
}

// Records an expected catch without giving the fielder an order. Without a catcher, `time` is
// ignored and `CatchTargetTime` keeps its value.
void DefenseAIManager::ExpectCatch(HITBALL_CATCH_TYPE kind, Role catcher, float time) {
  HitBallCatchType = kind;
  CatchPlayerPosition = catcher;
  if (catcher != ePP_NONE) CatchTargetTime = time;
}

bool DefenseAIManager::PlansBattedBalls() {
  return !Game().isNetworkGame() || Game().attackTeam->isControl() || Game().attackTeam->isAI();
}

// Compares how long each fielder has to run to his own catching point, not the times in the table,
// which say when the ball is caught. Returns `ePP_NONE` for an empty table.
Role DefenseAIManager::CalcBestFlyCatcher(const CatchTable& table, const BallPhysics& Ball) const {
  struct Chase {
    Role role = ePP_NONE;
    float distance = kNever, arrival = kNever;
    bool isEarly = false;
  };
  // The pitcher takes a fly ball only if it comes down near him, or if his teammate would get there much later and in a
  // hurry.
  auto pitcherTakesIt = [](const Chase& pitcher, const Chase& other) {
    if (other.arrival <= pitcher.arrival) return false;
    return pitcher.distance < Const::Infield_Fly_Pitcher_Dist ||
           (other.arrival > pitcher.arrival + Const::Infield_Fly_Pitcher_Yield && !other.isEarly);
  };
  const bool outfieldCallsIt = table.Contains(ePP_LF) || table.Contains(ePP_CF) || table.Contains(ePP_RF);

  Chase best;
  for (auto [role, time] : table) {
    const DefenseAI& fielder = *GetDefensePlayer(role);
    Vec3 point = Ball.GetPosition(time);
    // An infielder gives up a ball beyond the infield as soon as one outfielder can catch it, even
    // if the infielder has the shorter run.
    if (fielder.IsInFielder() && outfieldCallsIt && IsBeyondInfield(point)) continue;
    float distance = GroundDistance(fielder.Position(), point);
    Chase chase{role, distance, fielder.Calc_ReachTime_WithAccelerate(distance),
                time - 1 > fielder.Calc_ReachTime_WithAccelerate(distance < 2 ? distance : distance - 2)};
    // The pitcher's rule is asked from both sides, so the result does not depend on whether he
    // comes before or after his teammate in the table.
    bool isBetter = best.role == ePP_NONE ? true
                    : role == ePP_P       ? pitcherTakesIt(chase, best)
                    : best.role == ePP_P  ? !pitcherTakesIt(best, chase)
                                          : chase.arrival < best.arrival;
    if (isBetter) best = chase;
  }
  return best.role;
}

void DefenseAIManager::CalcBestGroundCatcher(const BallPhysics& Ball, Role divingFailPlayer) {
  // Line drives come first, then plays off the fence. Only without either are runners and divers
  // compared.
  if (!tables.LineDriveBoundCatchDictionary.empty()) {
    Candidate snagger = Earliest(tables.LineDriveBoundCatchDictionary, divingFailPlayer);
    if (snagger.role != ePP_NONE) SendForBall(snagger.role, snagger.time, eDR_CATCH_LINEDRIVE_GROUND_BALL);
    return;
  }
  if (!tables.FencePlayDictionary.empty()) return PlanFencePlay();

  Candidate runner = BestOnTheRun(*this, Ball, divingFailPlayer), diver = BestDiver(*this, Ball);
  if (runner.role == ePP_NONE) runner = Earliest(tables.StopAndBoundCatchDictionary);
  // A fielder who can wait for the ball is judged by that time instead of his running time. If he
  // could have it on the run at 1.9 but waits until 2.4, a teammate's dive at 2.2 goes ahead. On
  // equal times the runner is preferred to the diver.
  runner.time = tables.StopAndBoundCatchDictionary.Get(runner.role, runner.time);
  if (diver.time < runner.time) {
    SendForBall(diver.role, diver.time, eDR_DIVING_CATCH_GROUND_BALL);
  } else if (runner.role != ePP_NONE) {
    SendForBall(runner.role, runner.time, eDR_RUNNING_CATCH_GROUND_BALL);
  }
}

// Call this once the catcher is final, because the judged values are copied from
// `CatchPlayerPosition`. Without a catcher the catch counts as done at once, but bases are still
// covered.
void DefenseAIManager::Setting_AfterCatchPlayerSelect(bool dontCheckHustle) {
  const BallPhysics& ball = matchBall();
  if (CatchPlayerPosition == ePP_NONE) {
    BallCatchDone = true;
  } else {
    if (!dontCheckHustle) {
      Check_Infielder_HustlePlay(ball);
      SetupCatchJustTryPlayer(false);
    }
    ThrowTargetPlayer = ePP_NONE;
    CatchType = judged.m_CatchType_ForJudge = BALL_CATCH_TYPE::Hitball;
    judged.m_CatchPlayer_ForJudge = CatchPlayerPosition;
    CheckInfieldFly();
  }
  DefenseAIUtility::SelectBaseCoverPlayer(ball);
  // Comes last because it reads the pitcher's action and leaves him alone if he has been sent to
  // cover a base.
  SetupPitcherLookHitBall();
}

void DefenseAIManager::SetupPitcherLookHitBall() {
  Ref<DefenseAI> pitcher = GetDefensePlayer(ePP_P);
  if (!pitcher || pitcher->task().CurAction == eDR_BASE_FAST_COVER || pitcher->GetValue(Flag::Run)) return;
  if (IsAnyOf(pitcher->task().CurAction, eDR_CATCH_LINEDRIVE_FLY_BALL, eDR_CATCH_LINEDRIVE_GROUND_BALL,
              eDR_CATCH_LINEDRIVE_MISS)) {
    return pitcher->SetFlag(E_PARAMETER_DEFENDER::bPitcherDefense, true);
  }
  enum class Look { TowardFirst = 1, TowardThird, Charge };
  // Above 90 degrees the ball flies backwards, and so comes down on the opposite side.
  bool goesTowardThird = Info().ball.LHValue > 90 ? Info().ball.LRValue > 0 : Info().ball.LRValue < 0;
  bool fieldsIt =
      IsAnyOf(pitcher->task().CurAction, eDR_RUNNING_CATCH_GROUND_BALL, eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL);
  Look look = fieldsIt ? Look::Charge : goesTowardThird ? Look::TowardThird : Look::TowardFirst;
  pitcher->SetNumber(E_PARAMETER_DEFENDER::nCommonDetailType, ToInt(look));
  pitcher->Fire(Trigger::StartPitcherLookHitBall);
}

void DefenseAIManager::HomeRunDefenseSetup(Vec3 pos, float fTime) {
  // The middle infielder on the far side covers second. For an `LRValue` of -15, toward third,
  // that is the second baseman, and the shortstop follows the ball.
  const Role secondBaseCover = Info().ball.LRValue < 0 ? ePP_2B : ePP_SS;
  for (DefenseAI* fielder : Fielders()) {
    Role role = fielder->role();
    if (IsBattery(role)) {
      fielder->SetAction(eDR_JUST_LOOK_THE_BALL);
    } else if (IsAnyOf(role, ePP_1B, ePP_3B, secondBaseCover)) {
      fielder->SetActionBase(role == ePP_1B ? Base::Base1 : role == ePP_3B ? Base::Base3 : Base::Base2);
      fielder->SetAction(eDR_BASE_FAST_COVER);
    } else if (fielder->IsInFielder() || fielder->task().CurAction == eDR_NONE) {
      fielder->SetAction(eDR_OUTFIELDER_HOMERUN_FOLLOW, pos, fTime);
    }
  }
  SetupPitcherLookHitBall();
}

// At the hit and at the bound the runners may be misled by drops and dives still to come. With
// other timings, or at the hit without a catcher, they get the planned type as it is.
HitKind DefenseAIManager::RunnerJudgment_HitBall(RunnerBallJudgmentTiming Timing, HitKind thisPlayerCatchType) {
  if (Timing == RunnerBallJudgmentTiming::OnBound) {
    return holder() ? JudgeAfterMiss(*this, thisPlayerCatchType) : thisPlayerCatchType;
  }
  return Timing == RunnerBallJudgmentTiming::OnHit && holder() ? JudgeAtHit(*this) : HitBallCatchType;
}
