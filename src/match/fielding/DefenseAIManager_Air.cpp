/*
 * Predicts which fielders can catch a batted ball in the air, dive or jump for it, or only try and
 * miss, by comparing when the ball passes a point with when a fielder can run there. Most checks
 * record a role and a time in the shared `tables`, and the checks for misses skip fielders whom
 * the catch checks have already listed, so they rely on those having run.
 * `SetupCatchJustTryPlayer` later turns recorded misses into actions, measured against
 * `CatchPlayerPosition` and `CatchTargetTime`. The fence jump and the outfielder's missed dive
 * give out actions and change those two fields themselves.
 */
#include "match/fielding/Shorthand.h"
#include "match/physics/tables/StatCurves.h"

using namespace Fielding;
using Match::Utility::IsFloor;
using CatchTable = DefenseAIManager::CatchTable;

namespace {

// The end of a range is never sampled, because the fraction stops at 9/10: a range from 2.0 s to
// 3.0 s gives 2.0, 2.1 and so on up to 2.9.
constexpr int kFlySamples = 10;
/// In metres: a fielder can catch a fly ball standing if it is lower than `kFlyHeight`, and diving below `kDiveHeight`.
constexpr float kFlyHeight = 2.3f, kDiveHeight = 1;
/// In seconds: a fielder who will miss the ball still tries for it if he gets to it this much earlier than the teammate
/// who catches it.
constexpr float kTryMargin = 1;

/// A point on the ground, and when the ball passes over it.
struct Passing {
  Vec3 point;
  float time;
};

/// Points of the ball's first flight that are lower than `height`; none if the flight ends above it.
std::vector<Passing> SamplesBelow(const BallPhysics& ball, float height, bool alsoRising) {
  const BallBounceItem& flight = ball.GetBallBounceItem(0);
  std::vector<Passing> samples;
  auto sample = [&](float from, float to) {
    for (int i = 0; i < kFlySamples; ++i) {
      float time = Lerp(from, to, static_cast<float>(i) / kFlySamples);
      samples.push_back({Flat(flight.CalcPosition(time)), time});
    }
  };
  float start1, end1, start2, end2;
  if (!flight.GetCatchableRange(height, start1, end1, start2, end2)) return {};
  // The rising part goes in first, which keeps the list in order of time. Callers take the first
  // sample that fits, so this order is what makes their result the earliest chance.
  if (alsoRising) sample(start1, end1);
  sample(start2, end2);
  return samples;
}

std::optional<Passing> NearestPassing(const BallPhysics& ball, const DefenseAI& fielder) {
  Passing passing;
  if (!PhysicsUtil::GetNearestPosition(ball, fielder.Position(), passing.point, passing.time)) return {};
  // The height is dropped here, so a caller that needs it has to ask the ball for its position at
  // `time`.
  passing.point.y = 0;
  return passing;
}

/// The time at which the fielder can be within `reach` metres of a point.
float ArrivalAt(const DefenseAI& fielder, Vec3 point, float reach = 0) {
  return fielder.Calc_ReachTime_WithAccelerate(GroundDistance(fielder.FootPosition(), point) - reach);
}

bool IsBehind(const DefenseAI& fielder, Vec3 point) {
  return fielder.Is_Forehand_Or_BackHand_Or_Front_Or_Back(point - fielder.FootPosition()) == Side::Back;
}

bool CheckReachPossible(const DefenseAI& fielder, Passing ball, float fDelay, bool bOutSide) {
  // The fielder must be there strictly before the ball, with the delay to spare: for a ball at 3.0
  // s and a delay of 0.5 s he has to arrive before 2.5 s. `bOutSide` waives the test that the
  // point lies on the floor.
  return ArrivalAt(fielder, ball.point) < ball.time - fDelay && (bOutSide || IsFloor(ball.point));
}

/// True if the fielder cannot get to the ball, but is near enough to dive for it.
bool Diving_Miss_Possible(const BallPhysics& ball, const DefenseAI& fielder, float fTryDistance, Passing at) {
  const float diveTime = Tuning(Figure::Diving_Catch_Try_Time);
  // A dive is for a ball still in its first flight and low enough at that moment, so a point after
  // the first impact is refused.
  if (ball.GetImpactTime(0) < at.time || ball.GetPosition(at.time).y > Tuning(Figure::Diving_Catch_Try_Height))
    return false;
  if (GroundDistance(fielder.Position(), at.point) <= fTryDistance || at.time <= diveTime) return false;
  // He must be too late on foot, yet in time if he dives from `fTryDistance` away. With a ball at
  // 2.0 s, a dive time of 0.3 s, 2.4 s to the point and 2.2 s to the edge of his reach, 2.0 < 2.4
  // and 1.9 < 2.0 both hold, so he dives and misses.
  return at.time < ArrivalAt(fielder, at.point) && ArrivalAt(fielder, at.point, fTryDistance) - diveTime < at.time &&
         !IsBehind(fielder, at.point) && IsFloor(at.point);
}

bool IsInAny(Role role, std::initializer_list<const CatchTable*> tables) {
  return std::ranges::any_of(tables, [&](const CatchTable* table) { return table->Contains(role); });
}

bool RobsIt(const DefenseAI& fielder) {
  float stat = fielder.defenseStat();
  // The better the fielder, the nearer the chance is to the MAX figure. It is in per cent: a
  // chance of 30 succeeds on a roll of 30 or less.
  float chance = Scaled(Figure::FENCE_CATCH_SUCCESS_MAX, Figure::FENCE_CATCH_SUCCESS_MIN, stat) +
                 FenceCatchSuccessCorrectionTBL::GetData(stat);
  return chance >= Random::Int(0, 100);
}

}  // namespace

// Records one missed dive at most for each fielder in the range. The falling samples depend on the
// ball alone, so they are computed once and shared.
void DefenseAIManager::CheckDivingMiss(const BallPhysics& ball, Role first, Role last) {
  const std::vector<Passing> falling = SamplesBelow(ball, Tuning(Figure::Diving_Catch_Try_Height), false);
  for (DefenseAI* fielder : Fielders(first, last)) {
    // Anyone who can make one of these catches must not be shown missing the ball. The table being
    // filled is in the list too, so a second call does not add the same fielder again.
    if (IsInAny(fielder->role(), {&tables.FlyCatchDictionary, &tables.DivingFlyCatchDictionary,
                                  &tables.LineDriveFlyCatchDictionary, &tables.LineDriveBoundCatchDictionary,
                                  &tables.DivingBoundCatchDictionary, &tables.DivingCatch_Fail_Dictionary})) {
      continue;
    }
    float stat = fielder->defenseStat();
    float reach = Scaled(Figure::BEST_DIVING_OUT_CATCH_TRY, Figure::WORST_DIVING_OUT_CATCH_TRY, stat) +
                  DivingOUTCatchTryCorrectionTBL::GetData(stat);
    std::vector<Passing> tries = falling;
    // The ball's nearest point is tried before the samples, so it wins even when an earlier sample
    // would also do. `dive` points into `tries`, which is why each fielder needs his own copy of
    // the list.
    if (auto nearest = NearestPassing(ball, *fielder)) tries.insert(tries.begin(), *nearest);
    auto* dive = FindIf(tries, [&](Passing at) { return Diving_Miss_Possible(ball, *fielder, reach, at); });
    if (dive) tables.DivingCatch_Fail_Dictionary.Add(fielder->role(), dive->time);
  }
}

// Returns true only when an outfielder takes the ball at the fence, and the catch is then already
// settled in `CatchPlayerPosition` and `CatchTargetTime`. On false, some outfielders may still
// have been given a failed jump or a giving-up motion.
bool DefenseAIManager::CheckFenseJumpCatch(const BallPhysics& Ball) {
  const BallBounceItem& flight = Ball.GetBallBounceItem(0);
  if (!PlansBattedBalls() || Info().isFoul || !(flight.IsOverFence() || flight.GetFenceCollision())) return false;
  Vec3 fenceFoot;
  float distance = PhysicsUtil::GetFenceImpactDistance(Info().ball.hitPos, Info().ball.LRValue, fenceFoot);
  if (distance <= 0) return false;
  const float time = flight.IsOverFence() ? flight.GetOverFenceTime() : flight.GetImpactTime();
  // For a ball that clears the fence, the height is read where it has covered the distance to the
  // fence, while `time` comes from the flight itself. For a ball that hits the fence, both belong
  // to the impact.
  const Vec3 atFence = Ball.GetPosition(flight.IsOverFence() ? Ball.GetZPosTime(distance) : time);
  if (atFence.y < Tuning(Figure::FENCE_CATCH_HEIGHT_MIN) || atFence.y > Tuning(Figure::FENCE_CATCH_GIVEUP))
    return false;

  for (DefenseAI* fielder : Fielders(ePP_LF, ePP_RF)) {
    // The floor test is waived because the point lies at the fence, and no starting delay is
    // counted.
    if (!CheckReachPossible(*fielder, {Flat(atFence), time}, 0, true)) continue;
    // The height is tested first, so no random number is drawn for a ball that is too high to
    // catch.
    if (atFence.y <= Tuning(Figure::FENCE_CATCH_HEIGHT_MAX) && RobsIt(*fielder)) {
      fielder->SetAction(eDR_FENCE_JUMP_CATCH, Vec3{0}, time);
      CatchPlayerPosition = fielder->role();
      CatchTargetTime = time;
      return true;
    }
    bool isHopeless = atFence.y > Tuning(Figure::FENCE_CATCH_TRY);
    // The loop goes on after a failure, so a later outfielder can still make the catch. If the
    // ball stays in the park, a fielder who fails gets no action here.
    if (IsOutOfThePark()) {
      fielder->SetAction(isHopeless ? eDR_FENCE_JUMP_CATCH_GIVEUP : eDR_FENCE_JUMP_CATCH_FAIL, Vec3{0}, time);
    }
  }
  return false;
}

void DefenseAIManager::CheckFlyCatch(const BallPhysics& Ball) {
  const std::vector<Passing> samples = SamplesBelow(Ball, kFlyHeight, true);
  for (DefenseAI* fielder : Fielders()) {
    // Takes the earliest sample he can reach, on the way up or down. The starting delay counts
    // against him, and a ball that arrives sooner than `Min_Normal_Catch_Time` is too quick for
    // this kind of catch.
    auto* first = FindIf(samples, [&](Passing at) {
      return at.time >= Const::Min_Normal_Catch_Time && CheckReachPossible(*fielder, at, StartDelay(*fielder), false);
    });
    if (first) tables.FlyCatchDictionary.Set(fielder->role(), first->time);
  }
}

void DefenseAIManager::CheckDivingFlyCatch(const BallPhysics& Ball) {
  if (!IsEnableTryDivingFlyCatch()) return;
  const float reach = Tuning(Figure::Diving_Catch_Possible_Distance);
  const float earliest = std::max(Tuning(Figure::Diving_Catch_Possible_Time), Const::Min_Diving_Catch_Time);
  const std::vector<Passing> samples = SamplesBelow(Ball, kDiveHeight, false);
  for (DefenseAI* fielder : Fielders(ePP_1B, ePP_RF)) {
    // The point must be farther away than `reach`, since a nearer ball needs no dive, and he has
    // to run all but the last `reach` metres in time. With a reach of 2 m and a ball 10 m away, he
    // must cover 8 m before it passes. Points behind him are left out.
    auto* first = FindIf(samples, [&](Passing at) {
      return at.time > earliest && GroundDistance(fielder->Position(), at.point) > reach &&
             at.time > ArrivalAt(*fielder, at.point, reach) && !IsBehind(*fielder, at.point) && IsFloor(at.point);
    });
    if (first) tables.DivingFlyCatchDictionary.Set(fielder->role(), first->time);
  }
}

void DefenseAIManager::CheckLineDriveCatch(const BallPhysics& Ball) {
  const float quickest = Tuning(Figure::LineDrive_Arrival_Time_Min),
              slowest = Tuning(Figure::LineDrive_Arrival_Time_Max);
  for (DefenseAI* fielder : Fielders(ePP_P, ePP_SS)) {
    const Role role = fielder->role();
    // This is when the ball has travelled as far as the fielder stands from home, whatever its
    // direction: for a fielder at 35 m and a ball starting at 1 m, the time at which it has gone
    // 34 m. How far it passes to his side is tested below.
    const float time =
        Ball.GetZPosTime(DistanceFromHome(fielder->FootPosition()) - DistanceFromHome(Ball.GetStartPos()));
    // Written as `!(time > 0)` so that a time that is not a number is rejected as well.
    if (role == ePP_C || !(time > 0) || time > slowest) continue;

    Vec3 ball = Ball.GetPosition(time);
    float distance = GroundDistance(fielder->FootPosition(), ball);
    bool isWithinReach = distance < Tuning(Figure::LineDrive_Possible_Distance) && ball.y < Const::Max_Catch_Height;
    // Being near enough is not sufficient: the ball must also leave him time to react, by a limit
    // that depends on his skill. A ball within reach that comes too fast falls to the branch below
    // and becomes a miss.
    if (isWithinReach && time >= Match::Utility::CalcStatus(quickest, slowest, fielder->defenseStat())) {
      (time < Ball.GetImpactTime(0) ? tables.LineDriveFlyCatchDictionary : tables.LineDriveBoundCatchDictionary)
          .Set(role, time);
    } else if (isWithinReach ||
               (distance < Tuning(Figure::LineDrive_Try_Distance) && ball.y < Const::Max_Catch_Try_Height)) {
      tables.LineDriveFailDictionary.Set(role, time);
    }
  }
}

void DefenseAIManager::CheckJumpCatch(const BallPhysics& Ball) {
  for (DefenseAI* fielder : Fielders(ePP_1B, ePP_SS)) {
    auto at = NearestPassing(Ball, *fielder);
    // The chosen catcher is passed over, so `CatchPlayerPosition` should be settled before this
    // check.
    if (!at || fielder->role() == CatchPlayerPosition || ArrivalAt(*fielder, at->point) >= at->time) continue;
    // The fraction of the skill value is cut off first, so 72.8 counts as 72.
    float top =
        Scaled(Figure::Best_Jump_Catch_Height, Figure::Worst_Jump_Catch_Height, std::trunc(fielder->defenseStat()));
    if (Ball.GetPosition(at->time).y <= top && at->time < Ball.GetImpactTime(0)) {
      tables.JumpFlyCatchDictionary.Set(fielder->role(), at->time);
    }
  }
}

// Weighs the risk of a dive from the fielding side's view, which is the home team in the top half.
// It allows one when that side is behind, or leads by at least the number of runners. With home 3,
// away 2 and two runners, the answer is no in the top half (1 < 2) and yes in the bottom half (-1
// < 0).
bool DefenseAIManager::IsEnableTryDivingFlyCatch() const {
  int homeLead = Info().homeScore() - Info().awayScore();
  int lead = Info().inningType() == Match::InningType::Top ? homeLead : -homeLead;
  return lead < 0 || lead >= runners().GetBaseRunnerCount();
}

void DefenseAIManager::CheckDivingMissInFielder(const BallPhysics& Ball) { CheckDivingMiss(Ball, ePP_1B, ePP_SS); }

void DefenseAIManager::CheckDivingMissOutFielder(const BallPhysics& Ball) { CheckDivingMiss(Ball, ePP_LF, ePP_CF); }

// Lets the chosen outfielder dive and miss, then decides whether he or a teammate picks the ball
// up. It returns false, with no dive given, if diving is not allowed, he has no recorded dive, or
// nobody else gets the ball after it.
bool DefenseAIManager::Setting_OutFielder_Diving_Miss(const BallPhysics& Ball) {
  const Role diverRole = CatchPlayerPosition;
  const float diveTime = tables.DivingCatch_Fail_Dictionary.Get(diverRole, kNever);
  if (!IsEnableTryDivingFlyCatch() || !IsOutfielder(diverRole) || diveTime == kNever) return false;
  // This replaces the chosen catcher and his time, which is why the diver's role was saved above.
  // A false returned after this point leaves the new choice in place.
  CalcBestGroundCatcher(Ball, diverRole);
  if (CatchPlayerPosition == diverRole || CatchTargetTime <= diveTime) return false;

  DefenseAI& diver = *GetDefensePlayer(diverRole);
  diver.SetAction(eDR_DIVING_MISS, Ball.GetPosition(diveTime), diveTime);
  // The dive has to be set first, because the run for the loose ball starts from the diver's
  // target position once he is back on his feet. If he would have the ball at 5.1 s and the
  // teammate at 5.4 s, he fetches it himself.
  float recovery =
      CheckBackupTime(Ball, diverRole, diveTime + Const::Diving_Standup_Delay, diver.task().TargetPosition);
  bool getsItHimself = recovery < CatchTargetTime;
  if (getsItHimself) {
    CatchPlayerPosition = diverRole;
    CatchTargetTime = recovery;
  }
  diver.PushNextAction(getsItHimself ? eDR_RUNNING_CATCH_GROUND_BALL : eDR_OUTFIELDER_JUST_FOLLOW,
                       BallCatchTargetPosition(), CatchTargetTime);
  HitBallCatchType = OutfieldHitKind(BallCatchTargetPosition());
  // The dive has been used; a remaining entry could make `SetupCatchJustTryPlayer` give out
  // another one.
  tables.DivingCatch_Fail_Dictionary.Clear();
  return true;
}

// Finds infielders who jump for a ball that is just too high for them. Those with a catch in the
// air are skipped, so the jump catches should be recorded first.
void DefenseAIManager::Check_Infielder_HustlePlay(const BallPhysics& Ball) {
  for (DefenseAI* fielder : Fielders(ePP_1B, ePP_SS)) {
    const Role role = fielder->role();
    if (role == CatchPlayerPosition || IsInAny(role, {&tables.FlyCatchDictionary, &tables.LineDriveFlyCatchDictionary,
                                                      &tables.DivingFlyCatchDictionary, &tables.JumpFlyCatchDictionary,
                                                      &tables.JumpCatch_Fail_Dictionary})) {
      continue;
    }
    auto at = NearestPassing(Ball, *fielder);
    if (!at || ArrivalAt(*fielder, at->point, Const::Jump_Catch_Hustle_Dist) >= at->time) continue;
    float height = Ball.GetPosition(at->time).y, stat = fielder->defenseStat();
    // The height must lie above what he can catch and no higher than what he will try for. Below
    // that band it is no miss, and above it he does not jump.
    if (height > Scaled(Figure::Best_Jump_Catch_Height, Figure::Worst_Jump_Catch_Height, stat, true) &&
        height <= Scaled(Figure::BEST_JUMP_CATCH_TRY, Figure::WORST_JUMP_CATCH_TRY, stat)) {
      tables.JumpCatch_Fail_Dictionary.Add(role, at->time);
    }
  }
}

// Gives misses to fielders other than the catcher, trying dive, line drive, ground ball and jump
// in that order and stopping at the first that fits.
void DefenseAIManager::SetupCatchJustTryPlayer(bool checkAlreadyDivingCatchFail) {
  if (IsCaughtInTheAir(HitBallCatchType)) tables.JumpCatch_Fail_Dictionary.Clear();
  for (DefenseAI* fielder : Fielders()) {
    const Role role = fielder->role();
    if (role == CatchPlayerPosition) continue;
    auto tryFor = [&](const CatchTable& table, float margin, DEFENSE_ACTION action) {
      const float* time = table.Find(role);
      // With a margin of 1 s and a teammate who has the ball at 4.0 s, a fielder at 2.8 s tries
      // for it (3.8 < 4.0), but one at 3.0 s does not.
      if (!time || *time + margin >= CatchTargetTime) return false;
      fielder->SetAction(action, Vec3{0}, *time);
      return true;
    };
    // Dives and line drive misses go only to a fielder without a job. The two misses after them
    // may replace a job he already has.
    const bool isIdle = fielder->task().CurAction == eDR_NONE;
    // A fielder who could have had the ball, but leaves it to a teammate, does not dive past it.
    const bool leavesIt = std::min(tables.RunningBoundCatchDictionary.Get(role, kNever),
                                   tables.DivingBoundCatchDictionary.Get(role, kNever)) < CatchTargetTime;
    if (isIdle && !leavesIt && !checkAlreadyDivingCatchFail &&
        tryFor(tables.DivingCatch_Fail_Dictionary, kTryMargin, eDR_DIVING_MISS)) {
      continue;
    }
    if (isIdle && tryFor(tables.LineDriveFailDictionary, 0, eDR_CATCH_LINEDRIVE_MISS)) continue;
    // Somebody can field the ball on the run, but not he, so it passes him.
    bool getsByHim = !tables.RunningBoundCatchDictionary.empty() && !tables.RunningBoundCatchDictionary.Contains(role);
    if (getsByHim && tryFor(tables.RunningCatch_Fail_Dictionary, kTryMargin, eDR_RUNNING_CATCH_GROUND_BALL_MISS))
      continue;
    tryFor(tables.JumpCatch_Fail_Dictionary, kTryMargin, eDR_JUMP_CATCH_MISS);
  }
}

void DefenseAIManager::CheckInfieldFly() {
  bool isPopUp = !Info().isFoul && Info().hitResult == Match::HitResult::FlyOut &&
                 IsAnyOf(HitBallCatchType, HitKind::EasyInfieldFly, HitKind::HardInfieldFly) &&
                 DistanceFromHome(BallCatchTargetPosition()) < Tuning(Figure::INFIELDFLY_CALL_LENGTH) &&
                 matchBall().GetBallBounceItem(0).GetMaxY() > Tuning(Figure::INFIELDFLY_CALL_HEIGHT_MIN);
  // Once set, the call stands, because `|=` never clears it. Third base is not looked at, so
  // loaded bases qualify as well as runners on first and second.
  IsInfieldFly |=
      isPopUp && Info().outCount < 2 && runners().GetRunner(ePP_RUNNER_1B) && runners().GetRunner(ePP_RUNNER_2B);
}
