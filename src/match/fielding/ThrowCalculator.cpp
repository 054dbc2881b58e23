/*
 * Picks a throwing motion by going from special cases to general ones. `Decide_Throw_Motion_New`
 * measures a `Stance` once, then tries the infielders' quick throws, the toss, the very long
 * throw, the easy throw to first and last the plain distance bands. A helper that returns an empty
 * optional has found nothing that fits, and the search goes on with the next rule. Some choices
 * toss a coin, so the same situation can give another motion on the next call.
 */
#include "match/fielding/ThrowCalculator.h"

#include "match/fielding/Shorthand.h"

using namespace Fielding;
using enum E_DEF_THROW_TYPE_NEW;

namespace Match::ThrowCalculator {
namespace {

/// What the choice of a throw depends on: how far away the target is, on which side of the thrower, and how he has
/// caught the ball.
struct Stance {
  // The upper limit is excluded, so that neighbouring bands do not overlap: 26 lies in 26 to 41
  // and not in 6 to 26.
  bool IsWithin(float from, float to) const { return from <= distance && distance < to; }
  bool isFacing() const { return IsAnyOf(side, Side::Front, Side::Front_ForeHand, Side::Front_BackHand); }
  // Compares by order, so STEP1 to STEP8 and DOUBLE_STEP1 to DOUBLE_STEP6 must each stay together
  // in the enum.
  bool caughtOnTheStep() const {
    return (caught >= CatchMotion::STEP1 && caught <= CatchMotion::STEP8) ||
           (caught >= CatchMotion::DOUBLE_STEP1 && caught <= CatchMotion::DOUBLE_STEP6);
  }
  bool caughtDiving() const { return caught >= CatchMotion::DIVING1 && caught <= CatchMotion::DIVING3; }

  float distance;
  Side side;
  /// The motion of the catch that the thrower is still finishing, or `none`.
  CatchMotion caught;
};

ThrowMotion Either(ThrowMotion one, ThrowMotion other) { return CoinToss() ? one : other; }

// Without an unfinished catch, every side but `None` and `Back` gives THROW_TOSS3. An empty result
// ends as THROW_TOSS10 in `Decide_Throw_Motion_New`.
std::optional<ThrowMotion> InfieldToss(const Stance& stance) {
  if (IsAnyOf(stance.side, Side::None, Side::Back)) return {};
  if (stance.side == Side::Front || stance.caught == CatchMotion::none) return THROW_TOSS3;
  if (IsAnyOf(stance.side, Side::ForeHand, Side::Front_ForeHand, Side::Back_ForeHand)) {
    return stance.caughtOnTheStep() ? THROW_TOSS4 : THROW_TOSS6;
  }
  return stance.caughtOnTheStep() ? THROW_TOSS5 : THROW_TOSS2;
}

std::optional<ThrowMotion> TurningThrow(const Stance& stance) {
  // For `Side::Back`, a distance of 30 gives THROW_TURN4, but 20 gives nothing, as the nearer band
  // has no throw for that side.
  if (IsAnyOf(stance.side, Side::Back, Side::Back_ForeHand) && stance.IsWithin(26, 41)) return THROW_TURN4;
  if (!stance.IsWithin(6, 26)) return {};
  if (IsAnyOf(stance.side, Side::BackHand, Side::Back_BackHand)) return THROW_TURN1;
  return stance.side == Side::Front_BackHand ? std::optional(THROW_SIDESTEP1) : std::nullopt;
}

/// Chooses a throw that an infielder makes without setting his feet, if one fits.
std::optional<ThrowMotion> QuickInfieldThrow(const DefenseAI& thrower, const Stance& stance) {
  // Comes before the toss, so that a fielder who has dived throws from his knees even where the
  // distance would allow a toss.
  if (stance.caughtDiving() && stance.isFacing() && stance.IsWithin(6, 16)) return Either(THROW_KNEE1, THROW_KNEE2);
  if (stance.distance < Const::Toss_Dist_New) return stance.distance >= 2 ? InfieldToss(stance) : std::nullopt;

  bool hasSteppedOnBase =
      thrower.task().BeforeAction == eDR_BASE_RUN_AND_STEP && thrower.GetValue(Flag::OnBaseStepMotion);
  // At other distances a step on the base changes nothing, and the turning throws get their
  // chance.
  if (hasSteppedOnBase && stance.IsWithin(26, 31)) {
    return IsAnyOf(stance.side, Side::Front, Side::BackHand, Side::Front_BackHand) ? THROW_BASEJUMP1 : THROW_ONESTEP3;
  }
  return stance.caughtOnTheStep() && !IsBattery(thrower.role()) ? TurningThrow(stance) : std::nullopt;
}

ThrowMotion ByDistance(float distance, Role thrower) {
  if (distance < 16) return THROW_NORMAL1;
  if (distance < 21) return Either(THROW_HALFSTEP1, THROW_HALFSTEP2);
  if (distance < 26) return Either(THROW_HALFSTEP3, THROW_HALFSTEP4);
  if (distance < 31) return IsAnyOf(thrower, ePP_2B, ePP_SS) ? Either(THROW_ONESTEP1, THROW_ONESTEP2) : THROW_ONESTEP3;
  if (distance < Const::Long_Throw_Dist) return Either(THROW_ONESTEP4_2, THROW_DOUBLESTEP1);
  return THROW_ONESTEP5;
}

}  // namespace

ThrowMotion Decide_Throw_Motion_New(const DefenseAI& throwAI, Base TargetBase, Vec3 vBasePos, float fThrowDelay) {
  if (!throwAI.manager()) return None;
  if (throwAI.role() == ePP_C && throwAI.manager()->play().CatchType == BALL_CATCH_TYPE::PitcherThrowBall)
    return THROW_HALFSTEP3;
  Vec3 toTarget = vBasePos - throwAI.FootPosition();
  // The type of the catch counts while its motion is still running. After that, `none` keeps an
  // old catch from steering the throw.
  Stance stance{Magnitude(toTarget), throwAI.Is_Forehand_Or_BackHand_Or_Front_Or_Back_New(toTarget),
                throwAI.GetValue(Flag::OnCatchMotion) ? throwAI.task().CatchType : CatchMotion::none};

  if (auto quick = throwAI.IsInFielder() ? QuickInfieldThrow(throwAI, stance) : std::nullopt) return *quick;
  if (stance.distance < Const::Toss_Dist_New) return THROW_TOSS10;
  if (stance.distance >= 61) return THROW_DOUBLESTEP1;
  if (Calc_SlowEasyThrow(throwAI, TargetBase, fThrowDelay)) return Either(THROW_EASY, THROW_EASY2);
  ThrowMotion motion = ByDistance(stance.distance, throwAI.role());
  bool mustTurn = IsAnyOf(stance.side, Side::Back, Side::BackHand, Side::Back_ForeHand, Side::Back_BackHand);
  // These motions do not suit a target that he has to turn to. At 18 with `Side::Back`, the bands
  // give a half step, which becomes THROW_ONESTEP2; at 23 the half step stays.
  bool cannotTurn = IsAnyOf(motion, THROW_NORMAL1, THROW_HALFSTEP1, THROW_HALFSTEP2, THROW_ONESTEP1);
  return mustTurn && cannotTurn ? THROW_ONESTEP2 : motion;
}

bool Calc_SlowEasyThrow(const DefenseAI& throwAI, Base TargetBase, float fThrowDelay) {
  constexpr float kHardlyOutOfTheBox = 20;
  if (!throwAI.manager() || TargetBase != Base::Base1 || throwAI.manager()->SIMULATION_TIME_BASE()) return false;
  const Vec3 first = BasePos(Base::Base1);
  if (!IsAnyOf(throwAI.role(), ePP_P, ePP_1B, ePP_2B)) return false;
  if (Distance(throwAI.FootPosition(), first) < Const::Toss_Dist_New) return false;
  if (Game().playerMgr.GetAliveRunnerCount() > 0 && Info().outCount < 2) return false;

  Ref<PlayerAIAttack> batter = runners().GetRunner(ePP_BATTER);
  if (!batter || batter->play().isOut || batter->runState() != E_RUN_STATE::RunTo1B) return false;
  // The time is worked out for the batter, so nobody else may be the runner who is headed for
  // first.
  if (runners().GetRunnerAheadToBase(1) != ePP_BATTER) return false;
  // No time left although he is more than 20 from the base does not mean that he has arrived, so
  // the slow throw is still allowed.
  if (batter->RemainTime() <= 0 && Distance(batter->m_Player->GetFootStepPos_YZero(), first) > kHardlyOutOfTheBox)
    return true;
  // With a throw at 3.0 and the clock at 2.2, the batter must need at least 0.8 seconds plus the
  // motion, the flight of the ball and the margin.
  return batter->RemainTime() >= fThrowDelay - throwAI.manager()->clock().CurTime + Const::Easy_Throw_Motion_Delay +
                                     Const::Easy_Throw_Ball_Reach_Time + Const::Easy_Throw_Time_Margin;
}

bool Calc_TightThrow(const DefenseAI& throwAI, Base TargetBase) {
  if (!throwAI.manager() || !IsRealBase(TargetBase)) return false;
  Ref<PlayerAIAttack> runner = throwAI.manager()->GetBaseAheadRunner(TargetBase);
  // A range of run states counts as being on the way, so this depends on the order of
  // `E_RUN_STATE`.
  return runner && !runner->play().isOut && runner->runState() >= E_RUN_STATE::RunTo1B &&
         runner->runState() <= E_RUN_STATE::Return3B;
}

}  // namespace Match::ThrowCalculator
