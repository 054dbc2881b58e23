#include "match/fielding/Shorthand.h"
#include "match/physics/tables/StatCurves.h"

using namespace Fielding;
using CatchTable = FieldingPlay::CatchTable;
using CatchTables = FieldingPlay::CatchTables;

namespace {

constexpr int kHopSamples = 10, kFenceSamples = 50;
/// Whether a fielder can reach a rolling ball is checked at points this many metres apart. That is close enough to miss
/// no chance.
constexpr float kRollStep = 0.8f;
/// In metres: a bouncing ball can be fielded on the run up to `kHopHeight`, and by a fielder who waits for it up to
/// `kWaitingCatchHeight`.
constexpr float kHopHeight = 2.3f, kWaitingCatchHeight = 1.8f;
/// In metres: a fielder does not dive for a ball that is nearer than this.
constexpr float kLeastDive = 1.5f;
/// Metres between two points of the ball's path when the exact place of a catch is sought.
constexpr float kFineStep = 0.1f;
/// In seconds: the ball cannot be caught for this long after a bounce.
constexpr float kShortHop = 0.05f;

/// A part of one bounce or roll on which the ball can be fielded, in metres from where that bounce or roll starts.
struct Stretch {
  const BallBounceItem* hop = nullptr;
  const BallRollItem* roll = nullptr;
  float from = 0, to = 0;

  float startTime() const { return hop ? hop->GetStartTime() : roll->GetStartTime(); }
  int samples() const { return hop ? kHopSamples : std::max(kHopSamples, TruncToInt((to - from) / kRollStep)); }
  float step() const { return (to - from) / samples(); }
  float Sample(int index) const { return from + step() * index; }
  /// When the ball has come this far, in seconds since it was hit.
  float TimeAt(float metres) const {
    if (hop) return startTime() + hop->GetZPosTime(metres);
    // Rounding may put the last point just beyond the place where the ball stops.
    return std::fmin(startTime() + roll->CalcZPosTime(metres), roll->GetEndTime());
  }
  Vec3 PointAt(float metres) const {
    float time = TimeAt(metres) - startTime();
    return hop ? hop->CalcPosition(time) : roll->CalcPosition(time);
  }
};

/// The parts of all bounces on which the ball is low enough to be fielded: the rise, and the last half of the fall.
std::vector<Stretch> LowHops(const BallPhysics& ball, bool alsoOffTheFence) {
  std::vector<Stretch> stretches;
  for (int i = 1; i < PhysicsUtil::cfBallImpactCount; ++i) {
    const BallBounceItem& hop = ball.GetBallBounceItem(i);
    float start1, end1, start2, end2;
    if (!hop.GetUsedItem() || hop.GetImpactTime() <= 0 || (hop.AfterFence() && !alsoOffTheFence)) continue;
    if (!hop.GetCatchableRange(kHopHeight, start1, end1, start2, end2)) continue;
    if (end2 < end1) end1 = end2, start2 = 0;
    // A bounce ends early if a fielder fumbles the ball.
    auto metresAt = [&](float time) { return std::min(hop.CalcNoWind(time).z, hop.GetImpactZPos()); };
    stretches.push_back({.hop = &hop, .from = metresAt(start1), .to = metresAt(end1)});
    stretches.push_back({.hop = &hop, .from = metresAt((start2 + end2) / 2), .to = metresAt(end2)});
  }
  return stretches;
}

std::vector<Stretch> Rolls(const BallPhysics& ball, bool alsoOffTheFence) {
  std::vector<Stretch> stretches;
  for (int i = 0; i < PhysicsUtil::cfBallRollCount; ++i) {
    const BallRollItem& roll = ball.GetBallRollItem(i);
    if (roll.GetUseItem() && (alsoOffTheFence || !roll.AfterFence())) {
      stretches.push_back({.roll = &roll, .to = roll.GetImpactZPos()});
    }
  }
  return stretches;
}

/// A fielder who leaves `start` at the time `delay`, and can field the ball when he is within `reach` metres.
struct Chaser {
  const DefenseAI& fielder;
  Vec3 start;
  float delay, reach;
  /// True if the fielder already watches the ball, and so reacts faster.
  bool isAlert = false;

  float RunTime(float metres) const {
    const float accelTime = fielder.AccelTime() * (isAlert ? Const::After_Fense_Play_Reaction_Rate : 1);
    return fielder.Calc_ReachTime_WithAccelerate(metres, accelTime);
  }
  bool IsThere(Vec3 point, float time) const { return IsWithin(reach, point, time); }
  bool IsWithin(float metres, Vec3 point, float time) const {
    return RunTime(GroundDistance(start, point) - metres) < time - delay;
  }
  bool LeavesIt(Vec3 point) const { return fielder.IsInFielder() && IsBeyondInfield(point); }

  /// The exact time at which the fielder gets the ball, which is between the points `searchFrom` and `found`.
  float DetailTime(const Stretch& stretch, float searchFrom, float found) const {
    const float coarseTime = stretch.TimeAt(found);
    bool isFlatOut = GroundDistance(start, stretch.PointAt(found)) / coarseTime >= 0.9f * fielder.DefenseRunSpeed();
    if (isFlatOut) return coarseTime;
    for (float metres = std::max(searchFrom, 0.f); metres + kFineStep <= found; metres += kFineStep) {
      float time = stretch.TimeAt(metres);
      if (time >= stretch.startTime() + kShortHop && IsThere(stretch.PointAt(metres), time)) return time;
    }
    return coarseTime;
  }
};

Chaser ChaserOf(const DefenseAI& fielder) {
  return {fielder, fielder.FootPosition(), StartDelay(fielder), Tuning(Figure::Bound_Catch_Possible_Distance)};
}

bool PlaysABase(const DefenseAI& fielder) { return fielder.IsInFielder() && !IsBattery(fielder.role()); }

/// Adds the fielder's time to the table, unless it already has one for him.
void Note(CatchTable& table, const DefenseAI& fielder, float time) {
  if (!table.Contains(fielder.role())) table.Add(fielder.role(), time);
}

void CheckRunningCatch(CatchTables& tables, const Chaser& chaser, const Stretch& stretch, float metres) {
  const Vec3 point = stretch.PointAt(metres);
  const float time = stretch.TimeAt(metres);
  const Role role = chaser.fielder.role();
  if (chaser.IsThere(point, time) && !tables.RunningBoundCatchDictionary.Contains(role)) {
    tables.RunningBoundCatchDictionary.Add(role, chaser.DetailTime(stretch, metres - stretch.step(), metres));
  } else if (PlaysABase(chaser.fielder) && chaser.IsWithin(Tuning(Figure::Bound_Catch_Try_Distance), point, time)) {
    Note(tables.RunningCatch_Fail_Dictionary, chaser.fielder, time);
  }
}

void CheckDive(CatchTables& tables, const Chaser& chaser, Vec3 point, float time) {
  const DefenseAI& fielder = chaser.fielder;
  if (!IsAnyOf(fielder.Is_Forehand_Or_BackHand_Or_Front_Or_Back(point - chaser.start), Side::ForeHand,
               Side::BackHand)) {
    return;
  }
  if (GroundDistance(chaser.start, point) > kLeastDive && time > Tuning(Figure::Diving_Catch_Possible_Time) &&
      chaser.IsWithin(Tuning(Figure::Diving_Catch_Possible_Distance), point, time)) {
    Note(tables.DivingBoundCatchDictionary, fielder, time);
  }
  if (chaser.IsWithin(Tuning(Figure::Diving_Catch_Try_Distance), point, time)) {
    Note(tables.DivingCatch_Fail_Dictionary, fielder, time);
  }
}

/// Plans how an outfielder runs towards the fence, stops in front of it and fields the ball that comes off it.
std::optional<DefenseFencePlay> PlayOffTheFence(const DefenseAI& fielder, const BallPhysics& ball) {
  const float skill = fielder.fencePlaySkill();
  const float percentOfFlight =
      Scaled(Figure::FENCEPLAY_TOFENCE_TIME_RATE_MIN, Figure::FENCEPLAY_TOFENCE_TIME_RATE_MAX, skill) +
      FencePlayToFenceTimeRateCorrectTBL::GetData(skill);
  const float delay = fielder.FencePlayDelay(), impactTime = ball.GetFenseImpactTime();
  const Vec3 start = fielder.FootPosition(), fence = Flat(ball.GetPosition(impactTime));
  const float toFence = Distance(start, fence);

  DefenseFencePlay play;
  play.DirectCatch =
      toFence - fielder.Calc_ReachDist_WithAccelerate(impactTime) > Tuning(Figure::FENCEPLAY_FENCEDISTANCE);
  play.FirstStopTime = play.DirectCatch ? impactTime : impactTime * percentOfFlight / 100;
  play.CatchStartTime = play.FirstStopTime + (play.DirectCatch ? 0 : delay);
  float run = fielder.Calc_ReachDist_WithAccelerate(play.FirstStopTime);
  if (float safeRun = std::max(toFence - Tuning(Figure::FENCEPLAY_SAFE_DISTANCE), 0.f); run > safeRun) {
    run = safeRun;
    play.FirstStopTime = fielder.Calc_ReachTime_WithAccelerate(run);
    play.CatchStartTime = play.FirstStopTime + delay;
  }

  const Vec3 stop = SetVectorDist(start, fence, run);
  for (int i = 0; i < kFenceSamples; ++i) {
    play.CatchTime = Lerp(impactTime, ball.GetLiveTime(), static_cast<float>(i) / kFenceSamples);
    Vec3 point = ball.GetPosition(play.CatchTime);
    if (point.y > Const::After_Fense_Play_Catch_Heght_Limit || !IsBeyondInfield(point)) continue;
    play.CatchReachTime = play.CatchStartTime +
                          fielder.Calc_ReachTime_WithAccelerate(
                              GroundDistance(stop, point), fielder.AccelTime() * Const::After_Fense_Play_Reaction_Rate);
    if (play.CatchTime > play.CatchReachTime) return play;
  }
  return {};
}

}  // namespace

void DefenseAIManager::CheckStopAndBoundCatch(const BallPhysics& Ball) {
  for (DefenseAI* fielder : Fielders(ePP_1B, ePP_SS)) {
    Vec3 point;
    float time;
    if (!tables.RunningBoundCatchDictionary.Contains(fielder->role())) continue;
    if (!PhysicsUtil::GetNearestPosition(Ball, fielder->Position(), point, time)) continue;
    bool isWorthWaitingFor = time >= Const::Min_Normal_Catch_Time && time < Const::Wait_and_Catch_Max_Time &&
                             time > Ball.GetImpactTime(0) && Ball.GetPosition(time).y <= kWaitingCatchHeight;
    if (isWorthWaitingFor && ChaserOf(*fielder).IsWithin(0, point, time)) {
      Note(tables.StopAndBoundCatchDictionary, *fielder, time);
    }
  }
}

void DefenseAIManager::CheckBoundCatch(const BallPhysics& Ball, GroundSearch search) {
  if (!tables.FlyCatchDictionary.empty()) return;
  const std::vector<Stretch> hops = LowHops(Ball, search.bForceAfterFense);
  for (DefenseAI* fielder : Fielders(search.bOnlyOutfielder ? ePP_LF : ePP_P)) {
    if (fielder->role() == ePP_C) continue;
    const Chaser chaser = ChaserOf(*fielder);
    for (const Stretch& hop : hops) {
      for (int i = &hop == &hops.front() ? 1 : 0; i < kHopSamples; ++i) {
        const Vec3 point = hop.PointAt(hop.Sample(i));
        const float time = hop.TimeAt(hop.Sample(i));
        if (chaser.LeavesIt(point)) break;
        if (time < Const::Min_Normal_Catch_Time) continue;
        CheckRunningCatch(tables, chaser, hop, hop.Sample(i));
        if (PlaysABase(*fielder) && point.y < Tuning(Figure::Diving_Catch_Possible_Height)) {
          CheckDive(tables, chaser, point, time);
        }
      }
    }
  }
}

void DefenseAIManager::CheckRollCatch(const BallPhysics& Ball, GroundSearch search) {
  if (!tables.FlyCatchDictionary.empty()) return;
  const std::vector<Stretch> rolls = Rolls(Ball, search.bForceAfterFense);
  for (DefenseAI* fielder : Fielders(search.bOnlyOutfielder ? ePP_LF : ePP_P)) {
    const Chaser chaser = ChaserOf(*fielder);
    for (const Stretch& roll : rolls) {
      for (int i = 0; i <= roll.samples(); ++i) {
        const float metres = roll.Sample(i), time = roll.TimeAt(metres);
        const Vec3 point = roll.PointAt(metres);
        if (time < Const::Min_Normal_Catch_Time || chaser.LeavesIt(point)) continue;
        CheckRunningCatch(tables, chaser, roll, metres);
        if (PlaysABase(*fielder)) CheckDive(tables, chaser, point, time);
      }
    }
  }
}

void DefenseAIManager::CheckStopBallCatch(const BallPhysics& Ball, GroundSearch search) {
  const Vec3 rest = Ball.GetPosition(Ball.GetLiveTime());
  if (!tables.FlyCatchDictionary.empty() || (Ball.CheckFenseImpact() && !search.bForceAfterFense)) return;
  if (!search.bForceNotFloor && !Match::Utility::IsFloor_NotCheckFromSky(rest)) return;
  Ref<DefenseAI> pitcher = GetDefensePlayer(ePP_P);
  const bool isBeyondTheMound = pitcher && rest.z > pitcher->FootPosition().z;
  for (DefenseAI* fielder : Fielders(search.bOnlyOutfielder ? ePP_LF : ePP_P)) {
    const Chaser chaser = ChaserOf(*fielder);
    if (chaser.LeavesIt(rest) || (IsBattery(fielder->role()) && isBeyondTheMound)) continue;
    Note(tables.RunningBoundCatchDictionary, *fielder,
         chaser.delay + fielder->Calc_ReachTime_WithAccelerate(GroundDistance(chaser.start, rest) - chaser.reach));
  }
}

void DefenseAIManager::CheckFencePlayCatch(const BallPhysics& Ball) {
  for (const CatchTable* table :
       {&tables.FlyCatchDictionary, &tables.DivingFlyCatchDictionary, &tables.LineDriveFlyCatchDictionary,
        &tables.JumpFlyCatchDictionary, &tables.LineDriveBoundCatchDictionary, &tables.DivingBoundCatchDictionary,
        &tables.RunningBoundCatchDictionary}) {
    if (!table->empty()) return;
  }
  if (Ball.CheckFenseImpact() &&
      PhysicsUtil::RevertForce(Ball.GetFenseImpactForce()) >= Tuning(Figure::FENCEPLAY_MIN_IMPACT_FORCE)) {
    for (DefenseAI* fielder : Fielders(ePP_LF, ePP_RF)) {
      if (auto play = PlayOffTheFence(*fielder, Ball)) tables.FencePlayDictionary.Set(fielder->role(), *play);
    }
  }
  if (!tables.FencePlayDictionary.empty()) return;
  CheckBoundCatch(Ball, {.bOnlyOutfielder = true, .bForceAfterFense = true});
  CheckRollCatch(Ball, {.bOnlyOutfielder = true, .bForceAfterFense = true});
}

float DefenseAIManager::CheckBackupTime(const BallPhysics& Ball, Role position, float fDelay, Vec3 playerPos) const {
  Ref<DefenseAI> fielder = GetDefensePlayer(position);
  if (!fielder) return fDelay;
  const Chaser chaser{*fielder, playerPos, fDelay, 0, true};
  std::vector<Stretch> stretches = LowHops(Ball, true);
  if (!stretches.empty()) stretches.erase(stretches.begin());
  std::ranges::copy(Rolls(Ball, true), std::back_inserter(stretches));

  for (const Stretch& stretch : stretches) {
    for (int i = 0; i < stretch.samples(); ++i) {
      const float metres = stretch.Sample(i), time = stretch.TimeAt(metres);
      const Vec3 point = stretch.PointAt(metres);
      if (time < Const::Min_Normal_Catch_Time || (stretch.hop && chaser.LeavesIt(point))) continue;
      if (chaser.IsThere(point, time)) return chaser.DetailTime(stretch, metres - stretch.step(), metres);
    }
  }
  return fDelay + chaser.RunTime(GroundDistance(playerPos, Ball.GetPosition(kNever)));
}
