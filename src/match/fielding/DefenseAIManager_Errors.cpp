/*
 * Decides when fielders make errors and replans the play around them. A misplayed batted ball is
 * stored in `catchError`, the ball gets a new flight or goes on to the outfield, and
 * `CatchPlayerPosition` and `CatchTargetTime` are worked out again for whoever picks it up. Those
 * fields must be current before jobs are handed out, since the jobs copy them.
 * `Receive_Error_DefenseSenario` rebuilds the same situation from an error decided elsewhere, and
 * throwing errors are only drawn here, not carried out.
 */
#include "match/core/GameForceSystem.h"
#include "match/fielding/Shorthand.h"
#include "match/physics/tables/StatCurves.h"

using namespace Fielding;

namespace {

/// The angle and the force with which a dropped fly ball pops out of the glove.
constexpr float kMuffAngle = 30, kMuffForce = 30;

/// How often a fielder makes this error, in per cent: `least` for the best fielders, `most` for the worst.
template <class Curve>
float ErrorRate(const DefenseAI& fielder, Figure least, Figure most) {
  // The curve's correction is added on top, so the result can lie outside the span from `least` to
  // `most`.
  return Scaled(least, most, fielder.defenseStat()) + Curve::GetData(fielder.defenseStat());
}

bool MayErr(const DefenseAI& fielder) {
  // No errors happen while the game force is active, or once the fielder's team has reached its
  // maximum.
  return !Game().gameForce.isActive && !Match::Utility::IsErrorMaxCount(fielder.m_Player->isHomeTeam);
}

/// Chooses the motion of a fielder who has failed to stop a ground ball cleanly.
void SetBootMotion(DefenseAI& fielder, bool getsPastHim) {
  fielder.SetNumber(E_PARAMETER_DEFENDER::nCommonDetailType, getsPastHim ? 1 : 0);
}

/// Sends a fielder after a loose ball from `startTime` on, either to field it or only to follow it.
DefenseAI::ForcedNextAction Chase(const DefenseAIManager& planner, DEFENSE_ACTION action, float startTime,
                                  Base base = Base::None) {
  // Copies the planner's target and catch time as they are now, so both must already belong to the
  // loose ball.
  return {action, Flat(planner.BallCatchTargetPosition()), startTime, planner.play().CatchTargetTime, base};
}

/// After a ball has gone through the fielder's legs, he takes up his new job once he has turned round.
void RecoverFromTunnel(const DefenseAIManager& planner, DefenseAI& fielder) {
  SetBootMotion(fielder, true);
  // This delays a job that has already been given, so it comes after the new jobs are set.
  fielder.DelayForcedAction(planner.play().catchError.CatchErrorTargetTime + Const::Tunnel_Delay);
}

/// Called when `teammate` goes to pick up the ball that `fumbler` has let slip: somebody else then has to do the
/// teammate's job.
void CoverForTeammate(DefenseAIManager& planner, DefenseAI& fumbler, const DefenseAI& teammate) {
  const float recovered = planner.play().catchError.CatchErrorTargetTime + Const::Fumble_Delay;
  // If an outfielder has to fetch the ball, it got past the fumbler, who then serves as the relay
  // for the throw back in. If an infielder fetches it, it stayed in front of him.
  SetBootMotion(fumbler, !teammate.IsInFielder());
  if (!teammate.IsInFielder()) {
    fumbler.AssignBase(Base::Relay);
    return fumbler.ForceNextAction(Chase(planner, eDR_RELAY, recovered, Base::Relay));
  }
  fumbler.ForceNextAction(Chase(planner, eDR_OUTFIELDER_JUST_FOLLOW, recovered));

  Ref<DefenseAI> pitcher = planner.GetDefensePlayer(ePP_P);
  bool leavesABaseOpen = IsAnyOf(teammate.task().CurAction, eDR_BASE_FAST_COVER, eDR_BASE_FAST_COVER_WITHOUT_DELAY);
  // The pitcher steps in only when the teammate was on his way to cover a base, and he cannot do
  // so if he is that teammate.
  if (!leavesABaseOpen || !pitcher || pitcher.get() == &teammate) return;
  pitcher->AssignBase(teammate.task().ActionBase);
  // A pitcher who fumbled the ball himself must first recover, so the cover replaces his order to
  // follow the ball. Any other pitcher sets off at once.
  if (pitcher.get() == &fumbler) {
    pitcher->ForceNextAction(
        {.action = eDR_BASE_FAST_COVER, .startTime = recovered, .base = pitcher->task().ActionBase});
  } else {
    pitcher->ForceNextAction({});
    pitcher->SetAction(eDR_BASE_FAST_COVER);
  }
}

}  // namespace

// Charges the error at once, unlike a fumble, which is judged when the ball is picked up. It then
// chooses a new catcher from the start.
void DefenseAIManager::LetItThrough(const BallPhysics& ball, DefenseAI& fielder) {
  fielder.AddCurrentTurnErrorCount();
  // Everybody gets a new job, because now the outfielders play the ball.
  for (DefenseAI* other : Fielders()) {
    if (other != &fielder && !other->IsCatchFailType()) other->SetAction(eDR_NONE);
  }
  // The old choice and the old tables have to go before the checks below, or infielders who can no
  // longer get the ball would still compete for it.
  CatchPlayerPosition = ePP_NONE;
  CatchTargetTime = kNever;
  ResetDictionary();
  CheckBoundCatch(ball, {.bOnlyOutfielder = true});
  CheckRollCatch(ball, {.bOnlyOutfielder = true});
  CheckStopBallCatch(ball, {.bOnlyOutfielder = true});
  CheckFencePlayCatch(ball);
  CalcBestGroundCatcher(ball);
  // If no outfielder is found, the search for the stopped ball is repeated with looser conditions,
  // beyond the fence and off the floor.
  if (!holder()) {
    CheckStopBallCatch(ball, {.bOnlyOutfielder = true, .bForceAfterFense = true, .bForceNotFloor = true});
    CalcBestGroundCatcher(ball);
  }
  Setting_AfterCatchPlayerSelect(true);
  RecoverFromTunnel(*this, fielder);
}

bool DefenseAIManager::IsMuffed(const DefenseAI& fielder) const {
  float rate = ErrorRate<OUTMufERRProtageCorrectionTBL>(fielder, Figure::OUTFIELD_MUF_ERR_PROTAGE_MIN,
                                                        Figure::OUTFIELD_MUF_ERR_PROTAGE_MAX);
  // Applies to outfielders alone. The dice were rolled beforehand and are stored with the hit, so
  // asking twice does not roll again.
  return !fielder.IsInFielder() && Info().errorDice.errorFumbleChance < rate && MayErr(fielder);
}

// Needs a chosen catcher, because `holder()` is dereferenced without a test. Each error has its
// own minimum ball speed, so a slow ball is fielded cleanly.
void DefenseAIManager::CheckGroundBallError(BallPhysics& Ball) {
  DefenseAI& fielder = *holder();
  const float force = Ball.GetRevertForce(CatchTargetTime);
  bool fumbles =
      force >= Tuning(Figure::ERR_BOUNCE_MINIMUM_SPEED_1) &&
      Info().errorDice.errorFumbleChance <
          ErrorRate<FumERRProtageCorrectionTBL>(fielder, Figure::FUM_ERR_PROTAGE_MIN, Figure::FUM_ERR_PROTAGE_MAX);
  bool letsItThrough =
      force >= Tuning(Figure::ERR_BOUNCE_MINIMUM_SPEED_2) &&
      Info().errorDice.errorTunnelChance <
          ErrorRate<TunERRProtageCorrectionTBL>(fielder, Figure::TUN_ERR_PROTAGE_MIN, Figure::TUN_ERR_PROTAGE_MAX);
  // No error is made on a ball that is at the fence at that time.
  if (!(fumbles || letsItThrough) || Ball.CheckFenseImpact(CatchTargetTime) || !MayErr(fielder)) return;

  catchError.CatchErrorPlayerPosition = fielder.role();
  catchError.CatchErrorTargetTime = CatchTargetTime;
  fielder.SetAction(eDR_FUMBLE_TUNNEL, fielder.task().TargetPosition, CatchTargetTime);
  // If both dice come up, the fumble wins. The time is passed by value, since the fumble plan
  // overwrites `CatchTargetTime`.
  fumbles ? MakeDefenseSenario_FumbleBall(fielder.role(), Ball, CatchTargetTime) : LetItThrough(Ball, fielder);
}

THROW_ERROR_TYPE DefenseAIManager::DrawThrowError(const DefenseAI& thrower) const {
  using enum THROW_ERROR_TYPE;
  // Both rolls are drawn before the tests, so the number of draws up to there does not depend on
  // the outcome.
  const float juggleRoll = Random::Float(0, 100);
  const float throwRoll = Random::Float(0, 100);
  // Juggling is possible only shortly after the catch: caught at 4.0 s with a limit of 0.5 s, a
  // throw at 4.6 s can no longer be juggled.
  bool mayJuggle = CurTime <= CatchedTime + Tuning(Figure::JUG_ERR_TIME_LIMIT);
  if (mayJuggle && juggleRoll < ErrorRate<JugERRProtageCorrectionTBL>(thrower, Figure::JUG_ERR_PROTAGE_MIN,
                                                                      Figure::JUG_ERR_PROTAGE_MAX)) {
    return Juggle;
  }
  float rate = thrower.IsInFielder()
                   ? ErrorRate<INThrERRProtageCorrectionTBL>(thrower, Figure::INFIELD_THR_ERR_PROTAGE_MIN,
                                                             Figure::INFIELD_THR_ERR_PROTAGE_MAX)
                   : ErrorRate<OUTThrERRProtageCorrectionTBL>(thrower, Figure::OUTFIELD_THR_ERR_PROTAGE_MIN,
                                                              Figure::OUTFIELD_THR_ERR_PROTAGE_MAX);
  if (throwRoll >= rate) return None;
  return Random::Int(0, 100) <= 50 ? LeftRight : High;
}

void DefenseAIManager::MakeDefenseSenario_DropFlyBall(Role ErrorPlayer, BallPhysics& Ball, float fErrorTime) {
  catchError.CatchErrorPlayerPosition = ErrorPlayer;
  catchError.CatchErrorTargetTime = fErrorTime;
  // The other fielders get their jobs while the plan is still that of a clean catch. Only then
  // does the ball change its flight.
  Setting_AfterCatchPlayerSelect(true);
  CreateMufBall();

  DefenseAI& fielder = *holder();
  const float recovered = fErrorTime + Const::Fumble_Delay;
  // The same fielder picks the ball up after recovering. His new time has to be stored before
  // `Chase` copies it.
  CatchTargetTime = CheckBackupTime(Ball, CatchPlayerPosition, recovered, fielder.task().TargetPosition);
  fielder.ForceNextAction(Chase(*this, eDR_RUNNING_CATCH_GROUND_BALL, recovered));
  catchError.MufPlay = true;
  HitBallCatchType = HitKind::OutfieldHit_Short;
}

void DefenseAIManager::MakeDefenseSenario_FumbleBall(Role ErrorPlayer, BallPhysics& Ball, float fErrorTime) {
  CatchPlayerPosition = catchError.FumblePlayer = ErrorPlayer;
  catchError.FumblePlay = true;
  CreateFumbleBall();
  // The fumbler's own recovery is the time to beat in the loop below.
  CatchTargetTime =
      CheckBackupTime(Ball, ErrorPlayer, fErrorTime + Const::Fumble_Delay, holder()->task().TargetPosition);

  const bool isInTheOutfield = IsOutfielder(ErrorPlayer);
  // After a fumble in the outfield only outfielders compete; after one in the infield the others
  // do too, except the catcher.
  for (DefenseAI* other : Fielders(isInTheOutfield ? ePP_LF : ePP_P)) {
    if (IsAnyOf(other->role(), ErrorPlayer, ePP_C)) continue;
    // An infielder sets out from where his first job has taken him by the time of the error.
    bool isOnHisWay = !isInTheOutfield && other->task().TargetPosition != Vec3{0};
    float stopped = other->task().CurAction == eDR_START_TOWARD_BALL ? other->task().ReachTime : kNever;
    float run = isOnHisWay ? other->Calc_ReachDist_WithAccelerate(std::min(fErrorTime, stopped)) : 0;
    float time = CheckBackupTime(Ball, other->role(), isInTheOutfield ? 0 : fErrorTime,
                                 MoveTowards(other->task().OrigPosition, other->task().TargetPosition, run));
    // To take the ball from an infielder who fumbled it, a teammate must be clearly faster. With
    // the fumbler at 5.0 s and a margin of 0.5 s, a teammate at 4.6 s fails (5.1) and one at 4.4 s
    // succeeds (4.9). After that the margin is zero, and the next must simply beat 4.4 s.
    float margin = CatchPlayerPosition == ErrorPlayer && !isInTheOutfield ? Const::Fumble_Orig_Catch_Time_Diff : 0;
    if (time + margin < CatchTargetTime) {
      CatchPlayerPosition = other->role();
      CatchTargetTime = time;
    }
  }
  SettingAfterFumbleBall();
}

void DefenseAIManager::SettingAfterFumbleBall() {
  Ref<DefenseAI> fumbler = GetDefensePlayer(catchError.FumblePlayer), catcher = holder();
  if (!fumbler || !catcher) return;
  // The delay applies only to the fumbler, since a teammate need not recover.
  const float start = catchError.CatchErrorTargetTime + (catcher == fumbler ? Const::Fumble_Delay : 0);

  if (!fumbler->IsInFielder()) {
    if (catcher == fumbler) {
      catcher->ForceNextAction(Chase(*this, eDR_RUNNING_CATCH_GROUND_BALL, start));
    } else {
      catcher->SetAction(eDR_RUNNING_CATCH_GROUND_BALL, BallCatchTargetPosition(), CatchTargetTime);
    }
    HitBallCatchType = OutfieldHitKind(BallCatchTargetPosition());
    tables.DivingCatch_Fail_Dictionary.Clear();
    // In the outfield everybody's job is planned afresh around the new catcher. The infield case
    // below keeps the existing jobs and changes just those that the fumble affects.
    return Setting_AfterCatchPlayerSelect(true);
  }

  catcher->ForceNextAction(Chase(*this, eDR_RUNNING_CATCH_GROUND_BALL, start));
  catcher == fumbler ? SetBootMotion(*fumbler, false) : CoverForTeammate(*this, *fumbler, *catcher);
  for (DefenseAI* outfielder : Fielders(ePP_LF, ePP_RF)) {
    if (outfielder == catcher.get()) continue;
    outfielder->PushNextAction(eDR_OUTFIELDER_JUST_FOLLOW, BallCatchTargetPosition(), CatchTargetTime);
  }
  // No replanning follows in this case, so the fielder who will be judged as the catcher is set
  // directly.
  judged.m_CatchPlayer_ForJudge = CatchPlayerPosition;
}

void DefenseAIManager::CreateMufBall() {
  // Adding 180 degrees turns the ball back against the direction of the hit.
  matchBall().CreateAfterError_Ball(catchError.CatchErrorTargetTime, kMuffAngle, Info().ball.LRValue + 180, kMuffForce);
}

void DefenseAIManager::CreateFumbleBall() {
  // The ball comes back with a random deviation and loses `errorPower` per cent of its force: a
  // hit of 40 with a power of 70 leaves 12.
  matchBall().CreateAfterError_Ball(catchError.CatchErrorTargetTime, Info().errorDice.errorLHDegeree,
                                    Info().ball.LRValue + 180 + Info().errorDice.errorLRDegeree,
                                    Info().ball.hitForce * (1 - Info().errorDice.errorPower / 100.f));
}

void DefenseAIManager::Receive_Error_DefenseSenario(const CatchError& error, DEFENSE_ACTION catchAction,
                                                    DEFENSE_ACTION errorAction) {
  // Stored before anything else, because the steps below read the error from here. The catcher and
  // his time must already be those of the pick-up.
  catchError = error;
  Ref<DefenseAI> culprit = GetDefensePlayer(catchError.CatchErrorPlayerPosition), catcher = holder();
  if (!culprit || !catcher || !IsAnyOf(errorAction, eDR_MUF_FLY_BALL, eDR_FUMBLE_TUNNEL)) return;
  culprit->SetAction(errorAction, matchBall().GetPosition(catchError.CatchErrorTargetTime),
                     catchError.CatchErrorTargetTime);

  // A tunnel without a fumble by the same fielder means that the ball went through. It keeps its
  // flight, so the catcher simply gets his action and the culprit turns round late.
  if (errorAction == eDR_FUMBLE_TUNNEL && catchError.CatchErrorPlayerPosition != catchError.FumblePlayer) {
    catcher->SetAction(catchAction, BallCatchTargetPosition(), CatchTargetTime);
    Setting_AfterCatchPlayerSelect(true);
    return RecoverFromTunnel(*this, *culprit);
  }
  // On the opponent's phone, the other fielders first got their jobs as if `culprit` caught the ball. They get the same
  // jobs here, before the error changes them.
  const Role pickUp = std::exchange(CatchPlayerPosition, catchError.CatchErrorPlayerPosition);
  const float pickUpTime = std::exchange(CatchTargetTime, catchError.CatchErrorTargetTime);
  Setting_AfterCatchPlayerSelect(true);
  // `catcher` was looked up before the swap and still means the fielder who picks the ball up. The
  // fields are put back before the steps below, which read them again.
  CatchPlayerPosition = judged.m_CatchPlayer_ForJudge = pickUp;
  CatchTargetTime = pickUpTime;

  catchError.MufPlay = errorAction == eDR_MUF_FLY_BALL;
  catchError.FumblePlay = !catchError.MufPlay;
  CreateErrorBall();
  if (catchError.FumblePlay) return SettingAfterFumbleBall();
  catcher->ForceNextAction(
      Chase(*this, eDR_RUNNING_CATCH_GROUND_BALL, catchError.CatchErrorTargetTime + Const::Fumble_Delay));
}
