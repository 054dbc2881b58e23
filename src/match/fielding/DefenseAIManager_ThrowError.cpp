/*
 * Decides whether a throw may go wrong, builds the faulty throw, and later charges the thrower
 * with an error if a runner gained the base. The faulty order goes out through Order() like an
 * ordinary throw, and that path fills errorJudge with the base, the runner and the thrower.
 * Judge_ThrowPlayerError compares this record with the base of the catching fielder and empties it
 * once the error is charged.
 */
#include "match/core/GameForceSystem.h"
#include "match/core/Instance.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"
#include "match/fielding/ThrowCalculator.h"

using namespace Fielding;

namespace {

// A runner whose state is still the run to this base has gained it once isBaseReach is set.
// Otherwise his state must lie at or beyond the base: RunTo3B, for example, counts as having
// gained second.
bool HasGained(const PlayerAIAttack& runner, Base base) {
  using enum E_RUN_STATE;
  E_RUN_STATE state = runner.runState();
  if (base == Base::BaseH) return state == OnBaseH || runner.play().isScore;
  if (!IsRealBase(base)) return false;
  if (state == RunningTo(base)) return runner.play().isBaseReach;
  if (base == Base::Base1) return state != OnBatterBox;
  return IsAnyOf(state, RunToH, Return3B, OnBase3B, OnBaseH) ||
         (base == Base::Base2 && IsAnyOf(state, RunTo3B, Return2B, OnBase2B));
}

}  // namespace

bool DefenseAIManager::CheckThrowErrorPossible(const DefenseAI& ThrowPlayer, Base TargetBase,
                                               bool bOpenBaseCatch) const {
  if (Game().gameForce.isActive || bOpenBaseCatch) return false;
  if (Match::Utility::IsErrorMaxCount(ThrowPlayer.m_Player->isHomeTeam)) return false;
  if (IsAnyOf(ThrowPlayer.task().FastThrowMotion, ThrowMotion::THROW_EASY, ThrowMotion::THROW_EASY2)) return false;
  return Match::ThrowCalculator::Calc_TightThrow(ThrowPlayer, TargetBase) &&
         Distance(ThrowPlayer.FootPosition(), BasePos(TargetBase)) >= Const::Min_Throw_Error_Dist;
}

void DefenseAIManager::MakeDefenseSenario_ThrowError(THROW_ERROR_TYPE errorType, ThrowOrder order) {
  using enum THROW_ERROR_TYPE;
  constexpr float kWideBy = 2;
  /// How much too high a throw may be, in metres. The receiver can still reach it with a leap.
  constexpr float kMostTooHigh = 1.4f;
  DefenseAI &thrower = *GetDefensePlayer(order.throwPlayerRole), &receiver = *GetDefensePlayer(order.throwTargetRole);
  if (!IsAnyOf(receiver.task().CurAction, eDR_ON_BASE, eDR_BASE_FAST_COVER))
    receiver.SetAction(eDR_BASE_FAST_COVER_WITHOUT_DELAY);
  // A fielder who has picked the ball up bare-handed can't juggle it in his glove, so his throw goes wrong instead.
  if (errorType == Juggle && thrower.task().CatchType == CatchMotion::HAND)
    errorType = Random::Int(0, 100) <= 50 ? LeftRight : High;
  thrower.SetThrowMotion(ThrowMotion::None);

  order.ThrowError = errorType;
  order.targetPosition = BasePos(order.targetBase);
  order.fThrowTargetTime = 0;
  order.MoveCatchType = MOVE_CATCH_TYPE::None;
  // Must be false, because NoteThrowError discards the error of an open-base throw.
  order.bOpenBaseCatch = false;
  Vec3 line = order.targetPosition - thrower.FootPosition();
  if (errorType == High) {
    float distance = Magnitude(line);
    // The smaller limit wins. At 16 m they are about 2.8 and 5 degrees, so 2.8 is added; at 36 m
    // they are 2.9 and 2.2, so 2.2 is added.
    float tooSteep =
        std::min(std::sqrt(distance) / 15 + 2.5f, std::atan2(kMostTooHigh, distance) * PhysicsUtil::cfRad2Angle);
    order.fThrowAngle = DefenseAIUtility::FlatThrowAngle(distance, order.fThrowSpeed) + tooSteep;
  } else if (errorType == LeftRight) {
    // Moves the aim point sideways from the throwing line. targetBase stays the same, so the error
    // is still judged at that base.
    order.targetPosition += Normalized(PhysicsUtil::RotateVectorToAngle(line, 90)) * kWideBy;
  }
  Order(order);
}

Role DefenseAIManager::Judge_ThrowPlayerError(const DefenseAI& CatchPlayer, const PlayerAIAttack* runner) {
  Ref<PlayerAIAttack> target = errorJudge.ThrowErrorJudgeTargetPlayer;
  if (errorJudge.ErrorJudgeThrowPlayer == ePP_NONE || !target ||
      errorJudge.ErrorJudgeBase != CatchPlayer.task().ActionBase)
    return ePP_NONE;
  bool isSafe = runner == target.get() && (runner->play().isBaseReach || runner->play().isScore);
  // The record is kept here, so a later call can still charge the error.
  if (!isSafe && !HasGained(*target, errorJudge.ErrorJudgeBase)) return ePP_NONE;
  if (Ref<DefenseAI> thrower = GetDefensePlayer(errorJudge.ErrorJudgeThrowPlayer)) thrower->AddCurrentTurnErrorCount();
  // Emptying the record keeps one bad throw from being charged twice.
  return std::exchange(errorJudge, {}).ErrorJudgeThrowPlayer;
}

void DefenseAIManager::CreateErrorBall() {
  if (catchError.FumblePlay) {
    CreateFumbleBall();
  } else if (catchError.MufPlay) {
    CreateMufBall();
  }
}
