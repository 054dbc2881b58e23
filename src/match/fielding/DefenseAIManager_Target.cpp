#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;
using Race = DefenseAIManager::Race;

namespace {

constexpr float kReleaseHeight = 1.8f;
/// By how many seconds a tag takes longer than a force-out.
constexpr float kTagMargin = 0.5f;

/// Seconds until the thrower is ready to throw.
float WaitBeforeThrow(const DefenseAIManager& planner, const DefenseAI& thrower) {
  if (!planner.SIMULATION_TIME_BASE()) return planner.CatchMotionLeft(thrower);
  bool hasCaughtIt = !IsAnyOf(planner.play().CatchType, BALL_CATCH_TYPE::None, BALL_CATCH_TYPE::BaseStep,
                              BALL_CATCH_TYPE::BaseStep_Tag);
  float wait = hasCaughtIt ? thrower.task().HitCatchDelayTime - planner.clock().CurTime : 0;
  return wait > 0 ? wait : Const::Default_Throw_Delay;
}

float FlightTime(const DefenseAIManager& planner, const DefenseAI& thrower, Vec3 from, Base base) {
  Vec3 glove = ExtendVector(from, BasePos(base), -Const::Base_Catch_Dist);
  float distance = GroundDistance(from, glove), speed = thrower.fThrowSpeed();
  if (distance < Const::Toss_Dist_New) return DefenseAIUtility::TossTime(distance + Const::Base_Catch_Dist);
  return planner.CalcRealThrowTime(from, glove, speed, DefenseAIUtility::FlatThrowAngle(distance, speed));
}

float MotionTime(float distance) {
  if (distance < Const::Toss_Dist_New) return Const::Toss_Action_Time;
  bool isLong = distance - Const::Base_Catch_Dist > Const::Long_Throw_Dist;
  return isLong ? Const::Long_Dist_Throw_Action_Time : Const::Normal_Throw_Action_Time;
}

float RunTime(const DefenseAI& fielder, Vec3 from, Base base) {
  return GroundDistance(from, BasePos(base)) / fielder.DefenseRunSpeed();
}

float CoverTime(const DefenseAI& cover, Base base) {
  return RunTime(cover, cover.FootPosition(), base) + Const::Base_Reach_End_Time;
}

float RunTime(const PlayerAIAttack& runner, Base base) {
  return GroundDistance(runner.m_Player->GetFootStepPos(), BasePos(base)) * runner.CalcRunnerSpeed(true) / 100;
}

/// The fielder also tries a throw that seems to come too late, if it is late by less than this many seconds.
float Optimism(const DefenseAI& thrower, Base base) {
  if (base == Base::Base1 && !thrower.IsInFielder()) return 0;
  return Scaled(Figure::Throw_Defense_Offset_Max, Figure::Throw_Defense_Offset_Min, thrower.defenseStat()) +
         Tuning(Figure(ToInt(Figure::Throw_FirstBase_Offset) + ToInt(base) - 1));
}

/// True if the fielder stands so near to first base that he only has to step on it.
bool IsAtFirst(const DefenseAI& fielder) {
  constexpr float kStride = 1.2f;
  return GroundDistance(fielder.FootPosition(), BasePos(Base::Base1)) < kStride;
}

bool IsStanding(const PlayerAIAttack& runner) {
  return runner.play().isBaseReach || runner.runState() >= E_RUN_STATE::OnBase1B;
}

bool IsReturning(const PlayerAIAttack& runner) {
  return IsAnyOf(runner.runState(), E_RUN_STATE::Return1B, E_RUN_STATE::Return2B, E_RUN_STATE::Return3B);
}

}  // namespace

float DefenseAIManager::CatchMotionLeft(const DefenseAI& fielder) const {
  if (CatchType != BALL_CATCH_TYPE::Hitball || !fielder.GetValue(Flag::OnCatchMotion)) return 0;
  // How long the catch takes is known only once the ball is in the glove.
  if (fielder.task().HitCatchDelayTime == kNever) return Const::Default_Catch_Delay_Motion;
  return std::max(fielder.task().HitCatchDelayTime - CurTime, 0.f);
}

float DefenseAIManager::CalcRealThrowTime(Vec3 throwPos, Vec3 targetPos, float force, float fAngle) const {
  Vec3 hand = Flat(throwPos) + kAxisUp * kReleaseHeight;
  ballCalculator->Throw(hand, Flat(targetPos - throwPos), fAngle, force * PhysicsUtil::cfBallMass, true);
  float time = ballCalculator->GetZPosTime(GroundDistance(throwPos, targetPos));
  return time > 0 ? time : kNever;
}

Race DefenseAIManager::ThrowOutPossible(const DefenseAI& Thrower, const PlayerAIAttack& Runner, Base TargetBase) const {
  if (Runner.play().isOut || Runner.play().isScore) return {};
  const Vec3 from = Thrower.FootPosition();
  const float wait = WaitBeforeThrow(*this, Thrower);
  float ballTime = wait + Const::Throw_Motion_Time_Infielder + FlightTime(*this, Thrower, from, TargetBase);
  if (Ref<DefenseAI> cover = GetDefensePlayer(FindBasePlayer(TargetBase))) {
    float covered = CoverTime(*cover, TargetBase), carried = wait + RunTime(Thrower, from, TargetBase);
    if (ballTime < covered) {
      ballTime = carried < covered && Runner.isBaseCatchOutState() ? carried : covered + Const::Normal_Throw_Delay_Diff;
    }
  }

  float runnerTime = RunTime(Runner, TargetBase);
  if (Runner.GetActionStatus() == AttackStatus::turn) runnerTime += Runner.play().turnEndTimeForDefenseAI - CurTime;
  const float outTime = ballTime + (Runner.isBaseCatchOutState() ? 0 : kTagMargin);
  const float deadline = runnerTime + Optimism(Thrower, TargetBase);
  const bool isOut = outTime < deadline;
  return {.isOut = isOut, .fDifference = isOut ? deadline - ballTime : outTime - runnerTime, .fReachTime = ballTime};
}

Race DefenseAIManager::ThrowOutPossible2(DefenseAI& Thrower, Vec3 ThrowStartPos, const PlayerAIAttack& Runner,
                                         Base TargetBase, float fAddTime) const {
  float wait = WaitBeforeThrow(*this, Thrower);
  if (fAddTime > 0) wait = SIMULATION_TIME_BASE() ? Const::Simul_Base_Catch_Delay_Time : 0;
  Race race{.fReachTime = fAddTime + wait + MotionTime(GroundDistance(ThrowStartPos, BasePos(TargetBase))) +
                          FlightTime(*this, Thrower, ThrowStartPos, TargetBase),
            .Target = GetDefensePlayer(FindBasePlayer(TargetBase))};

  const float carried = wait + RunTime(Thrower, ThrowStartPos, TargetBase);
  if (race.Target) {
    float covered = CoverTime(*race.Target, TargetBase);
    bool isCoverLate = covered > race.fReachTime;
    float toBeat = isCoverLate ? covered - Const::Base_Self_Cover_Check_Margin : race.fReachTime;
    if (Runner.isBaseCatchOutState() && fAddTime + carried < toBeat) {
      race.fReachTime = fAddTime + carried;
      race.Target = Thrower;
    } else if (isCoverLate) {
      race.fReachTime = covered + Const::Normal_Throw_Delay_Diff;
    }
  }
  float outTime = race.fReachTime + (Runner.isBaseCatchOutState() ? 0 : carried + Const::Default_Tag_Timing);
  race.fDifference = std::abs(RunTime(Runner, TargetBase) - outTime);
  race.isOut = outTime < RunTime(Runner, TargetBase);
  return race;
}

DOUBLE_PLAY_TRY_LEVEL DefenseAIManager::DoublePlayPossible(DefenseAI& Thrower, Base firstBase, Base secondBase) {
  using enum DOUBLE_PLAY_TRY_LEVEL;
  Ref<PlayerAIAttack> lead = GetBaseAheadRunner(firstBase), trailing = GetBaseAheadRunner(secondBase);
  if (!IsAlive(lead) || !IsAlive(trailing) || !lead->play().isForce || !trailing->play().isForce) return NONE;
  Race first = ThrowOutPossible2(Thrower, Thrower.FootPosition(), *lead, firstBase, 0);
  if (!first.Target) return NONE;

  float pivotTime = first.fReachTime + (first.isOut ? 0 : Const::Default_Throw_Delay);
  if (!ThrowOutPossible2(*first.Target, BasePos(firstBase), *trailing, secondBase, pivotTime).isOut) {
    return first.isOut ? FIRST_OUT_POSSIBLE : NONE;
  }
  DoublePlaySituation |= first.isOut;
  return first.isOut ? POSSIBLE : SECOND_OUT_POSSIBLE;
}

Base DefenseAIManager::CalcBestThrowTarget(Role calcPlayer) {
  Ref<DefenseAI> thrower = GetDefensePlayer(calcPlayer);
  if (!thrower) return Base::None;
  auto getsRunnerAt = [&](Base base) {
    Ref<PlayerAIAttack> runner = GetBaseAheadRunner(base);
    return runner && ThrowOutPossible(*thrower, *runner, base).isOut;
  };
  auto turnsTwo = [&](Base first, Base second) {
    return DoublePlayPossible(*thrower, first, second) == DOUBLE_PLAY_TRY_LEVEL::POSSIBLE;
  };
  auto isGroundBallWith = [&](int outs) { return CatchType == BALL_CATCH_TYPE::Hitball && Info().outCount == outs; };
  const bool hasBatter = CatchType == BALL_CATCH_TYPE::Hitball && IsAtFirst(*thrower) && getsRunnerAt(Base::Base1);

  // The best target comes first: the out that ends the inning, the run at home, the batter if the fielder already
  // stands at first, a double play, the lead runner.
  if (isGroundBallWith(2) && getsRunnerAt(Base::Base1)) return Base::Base1;
  if (!hasBatter && isGroundBallWith(1) && turnsTwo(Base::Base2, Base::Base1)) return Base::Base2;
  if (getsRunnerAt(Base::BaseH)) return Base::BaseH;
  if (hasBatter) return Base::Base1;
  if (isGroundBallWith(0)) {
    if (GetBaseAheadRunner(Base::Base1) && GetBaseAheadRunner(Base::Base2) &&
        (turnsTwo(Base::Base3, Base::Base2) || turnsTwo(Base::Base3, Base::Base1))) {
      return Base::Base3;
    }
    if (turnsTwo(Base::Base2, Base::Base1)) return Base::Base2;
  }
  for (Base base : {Base::Base3, Base::Base2, Base::Base1}) {
    Ref<PlayerAIAttack> runner = GetBaseAheadRunner(base);
    if (!runner || runner->play().isOut) continue;
    if (getsRunnerAt(base)) return base;
    // If the runner goes on to the next base, an outfielder throws there.
    if (!thrower->IsInFielder() && runner->play().targetBase == ToInt(base) + 1) return Base(runner->play().targetBase);
  }
  return Base::None;
}

Base DefenseAIManager::CalcThrowTarget_EvenCantOut() const {
  for (Base base : {Base::BaseH, Base::Base3, Base::Base2, Base::Base1}) {
    Ref<PlayerAIAttack> runner = GetBaseAheadRunner(base);
    if (!runner || runner->play().isOut || runner->play().isBaseReach || IsReturning(*runner)) continue;
    // A runner who is about to steal still counts as standing on his old base.
    bool isAboutToGo = base != Base::Base1 && runner->runState() == StandingOn(Base(ToInt(base) - 1));
    if (isAboutToGo || !IsStanding(*runner)) return base;
  }
  return Base::None;
}

Base DefenseAIManager::CalcThrowTarget_TightTarget() const {
  Ref<DefenseAI> thrower = holder();
  if (!thrower) return Base::None;
  for (Base base : {Base::BaseH, Base::Base3, Base::Base2, Base::Base1}) {
    Ref<PlayerAIAttack> runner = GetBaseAheadRunner(base);
    if (!IsAlive(runner) || IsStanding(*runner)) continue;
    float limit =
        base == Base::BaseH && !thrower->IsInFielder() ? Const::Home_Throw_Tight_Diff : Const::Throw_Tight_Diff;
    if (ThrowOutPossible(*thrower, *runner, base).fDifference >= limit) continue;

    // A long throw to third that comes too late would let the batter go on to second.
    bool givesUpSecond = base == Base::Base3 && !runner->play().isForce && !thrower->IsInFielder() &&
                         !IsAlive(GetBaseAheadRunner(Base::Base2)) && IsAlive(GetBaseAheadRunner(Base::Base1));
    return givesUpSecond ? Base::None : base;
  }
  return Base::None;
}
